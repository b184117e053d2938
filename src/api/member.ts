import type { Answer } from '#/core/requests/Answer';

/** Reduces an answer to one member of its data, such as rows that come under a name. */
export async function member<T extends object, K extends keyof T>(
  request: Promise<Answer<T>>,
  name: K,
): Promise<Answer<NonNullable<T[K]>>> {
  const answer = await request;
  return { ...answer, data: answer.data?.[name] ?? null };
}
