/** Drops a call that comes while an earlier one still runs; it resolves with undefined at once. */
export function singleFlight<Args extends unknown[], Result>(run: (...args: Args) => Promise<Result>) {
  let isRunning = false;
  return async (...args: Args): Promise<Result | undefined> => {
    if (isRunning) return undefined;
    isRunning = true;
    try {
      return await run(...args);
    } finally {
      isRunning = false;
    }
  };
}
