/** Random choices. The same seed always gives the same ones. */
export type Dice = { oneOf: <Side>(sides: readonly Side[]) => Side };

function diceOf(seed: number): Dice {
  let state = seed;
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  return { oneOf: <Side>(sides: readonly Side[]) => sides[Math.floor(next() * sides.length)] as Side };
}

/**
 * A fuzz test: runs `play` with the seeds 1, 2, 3 and so on. Each run notes its steps and resolves with the faults that
 * it has found; the first fault fails the test. `SEED=7` repeats one run, `SEEDS=3000` makes that many.
 */
export async function playRandomGames(
  games: number,
  play: (dice: Dice, steps: string[]) => Promise<readonly string[]>,
) {
  const only = Number(process.env.SEED);
  const last = only || Number(process.env.SEEDS) || games;
  for (let seed = only || 1; seed <= last; seed += 1) {
    const steps: string[] = [];
    const faults = await play(diceOf(seed), steps).catch((error: unknown) => [String(error)]);
    if (faults.length > 0) throw new Error(`SEED=${seed}\n${steps.join('\n')}\n\n${faults.join('\n')}`);
  }
}
