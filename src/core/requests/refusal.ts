import { AppAlert } from '#/core/alerts';

import { type Answer } from './Answer';

type Refusable = Answer<unknown> | null | undefined;

/** Whether the server refused. Nothing refused is cached, counted as saved, or closes a form. */
export function isRefused(answer: Refusable): boolean {
  if (!answer?.ok) return true;
  const { status, success } = members(answer.data);
  return status === false || success === false || errorsOf(answer).length > 0;
}

/** The first message of the first field that the server objects to. */
export function firstErrorOf(answer: Refusable): string | undefined {
  const [first] = errorsOf(answer);
  const message: unknown = Array.isArray(first) ? first[0] : first;
  return message ? String(message) : undefined;
}

/** Whether the HTTP client has already told the user: it does so without an answer, and for these two statuses. */
export function isErrorShown(answer: Refusable): boolean {
  return !answer || answer.status === 404 || answer.status === 500;
}

/** Tells the user why the server refused, unless the client has already spoken. */
export function alertRefusal(
  answer: Refusable,
  fallback = 'API request failed. Please try again later.',
): void {
  if (isErrorShown(answer)) return;
  const { message } = members(answer?.data);
  AppAlert.show('Failed', firstErrorOf(answer) ?? (message ? String(message) : fallback));
}

/** What each refused field holds; `errors` stands at the top of the body or in its `data`. */
function errorsOf(answer: Refusable): unknown[] {
  const body = members(answer?.data);
  const [found = []] = [body.errors, members(body.data).errors].map(listOf).filter((errors) => errors.length);
  return found;
}

function listOf(errors: unknown): unknown[] {
  if (typeof errors === 'object') return Object.values(errors ?? {});
  return errors ? [errors] : [];
}

function members(value: unknown): Record<string, unknown> {
  return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {};
}
