import type { Answer } from './Answer';

/** What the server objects to in one field, such as an ID that is taken; undefined when it accepts the field. */
export function fieldErrorOf(answer: Answer<unknown>, field: string): string | undefined {
  const { errors } = (answer.data ?? {}) as { errors?: Record<string, string[] | string | undefined> };
  const messages = errors?.[field];
  return messages ? String(Array.isArray(messages) ? messages[0] : messages) : undefined;
}
