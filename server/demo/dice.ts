/** Chance that falls the same way at every start, so that demo records keep their names and ids. */
export function dice(seed: number) {
  let state = seed;
  const roll = () => {
    state = (state + 0x6d2b79f5) | 0;
    let value = Math.imul(state ^ (state >>> 15), 1 | state);
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296;
  };
  return {
    chance: (share: number) => roll() < share,
    between: (low: number, high: number) => low + Math.floor(roll() * (high - low + 1)),
    pick: <T>(choices: readonly [T, ...T[]]): T => choices[Math.floor(roll() * choices.length)] ?? choices[0],
  };
}

export type Dice = ReturnType<typeof dice>;
