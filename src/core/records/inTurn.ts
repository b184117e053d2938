const last = new Map<string, Promise<unknown>>();

/** Even a request that hangs has given up by then. */
const tooLong = 80_000;

const isSame = (one: string, other: string) =>
  one === other || one.startsWith(`${other} `) || other.startsWith(`${one} `);

/** Whether a change of the record is under way. */
export const isChanging = (record: string) => last.has(record);

/**
 * Changes of one record wait for each other, in the order in which they were asked for: a save that has read the record
 * sends it whole, and would undo what happens to it in between. A record is known by its kind and id, as "breeder 5",
 * and the kind alone stands for all of them.
 */
export async function inTurn<Result>(
  records: string | readonly string[],
  change: () => Promise<Result>,
): Promise<Result> {
  const names = [records].flat();
  const before = [...last].flatMap(([known, turn]) =>
    names.some((name) => isSame(name, known)) ? turn : [],
  );
  const turn = before.length ? Promise.allSettled(before).then(change) : change();
  for (const name of names) last.set(name, turn);
  const warning =
    __DEV__ &&
    before.length > 0 &&
    setTimeout(
      () => console.error(`${names.join()} still waits. Is it changed within its own change?`),
      tooLong,
    );
  try {
    return await turn;
  } finally {
    if (warning) clearTimeout(warning);
    for (const name of names) if (last.get(name) === turn) last.delete(name);
  }
}
