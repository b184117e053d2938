let last: Promise<unknown> = Promise.resolve();

/** Starts each piece of storage work when the one asked for before it has ended. */
export function inOrder<T>(work: () => Promise<T>): Promise<T> {
  const result = last.then(work);
  last = result.catch(() => undefined);
  return result;
}
