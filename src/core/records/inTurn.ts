const last = new Map<string, Promise<unknown>>();

/**
 * Changes of one record wait for each other, in the order in which they were asked for: a save that has read the record
 * sends it whole, and would undo what happens to it in between.
 */
export async function inTurn<Result>(record: string, change: () => Promise<Result>): Promise<Result> {
  const before = last.get(record);
  const turn = before
    ? before.then(
        () => change(),
        () => change(),
      )
    : change();
  last.set(record, turn);
  try {
    return await turn;
  } finally {
    if (last.get(record) === turn) last.delete(record);
  }
}
