import type { Answer } from './Answer';
import { firstErrorOf } from './refusal';

/** The server's own words about a refusal: a field's message, else that of the whole request. */
export function refusalText(answer: Answer<unknown>): string | undefined {
  const { error, message } = (answer.data ?? {}) as { error?: unknown; message?: unknown };
  const text = firstErrorOf(answer) ?? error ?? message;
  return text ? String(text) : undefined;
}
