const last = new Map<string, Promise<unknown>>();

/**
 * Changes of one record wait for each other, in the order in which they were asked for: a save that has read the record
 * sends it whole, and would undo what happens to it in between. A record is known by its kind and id, as "breeder 5".
 */
export async function inTurn<Result>(
  records: string | readonly string[],
  change: () => Promise<Result>,
): Promise<Result> {
  const names = [records].flat();
  const before = names.flatMap((name) => last.get(name) ?? []);
  const turn = before.length ? Promise.allSettled(before).then(change) : change();
  for (const name of names) last.set(name, turn);
  try {
    return await turn;
  } finally {
    for (const name of names) if (last.get(name) === turn) last.delete(name);
  }
}
