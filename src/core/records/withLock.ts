const last = new Map<string, Promise<unknown>>();

/** Milliseconds after which even a hanging request has timed out. */
const tooLong = 80_000;

const isSame = (one: string, other: string) =>
  one === other || one.startsWith(`${other} `) || other.startsWith(`${one} `);

/** Whether a change of the record is under way. */
export const isLockHeld = (record: string) => last.has(record);

/**
 * A lock: changes of one record run one after the other. A save reads the record and sends all of it back, so it would
 * undo a change made in between. The lock's name is the record's kind and id, such as "breeder 5"; the kind alone locks
 * all of them.
 */
export async function withLock<Result>(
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
