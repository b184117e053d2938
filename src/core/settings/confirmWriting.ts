import type { Answer } from '#/core/requests/Answer';
import { askQuietly } from '#/core/requests/askQuietly';
import { isRefused } from '#/core/requests/refusal';
import { askSo } from '#/core/requests/send';
import { askSettings, lastAsked, lastConfirmed } from './askSettings';

let question: ReturnType<typeof askSettings> | null = null;
let chosenDays = 0;
let begun = 0;

const ask = (request: typeof askSettings) => (question ??= request().finally(() => (question = null)));

/** A day was chosen in a field: a save needs the answer, for as long as the field is there. */
export function needWriting() {
  chosenDays += 1;
  return () => void (chosenDays -= 1);
}

/** Finds out how the account writes by now, beside what else is going on. Nobody hears of a failure. */
export const followSettings = () =>
  ask(() => askQuietly(() => askSo({ isForLater: true }, askSettings))).catch(() => null);

/**
 * To be called when something is about to be saved, which then believes no older answer. With a chosen day, the question
 * goes beside whatever the save asks first. After a failure the save asks again.
 */
export function beginSave(): void {
  begun = lastAsked();
  if (chosenDays > 0) void followSettings();
}

/**
 * Makes sure of how the account writes days and weights, which another device may have changed. Gives the refusal, if
 * the server refuses to tell.
 */
export async function confirmWriting(): Promise<Answer<never> | null> {
  await question?.catch(() => null);
  if (lastConfirmed() > begun) return null;
  const answer = await ask(() => askSo({ isPressed: true }, askSettings));
  return isRefused(answer) ? { ...answer, ok: false, data: null } : null;
}
