let last: Promise<unknown> = Promise.resolve();

/** Runs storage work one after the other, in the order of the calls. */
export function inOrder<T>(work: () => Promise<T>): Promise<T> {
  const result = last.then(work);
  last = result.catch(() => undefined);
  return result;
}
