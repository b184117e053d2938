const length = 20;

/** The page of twenty years that holds the year; pages end with 2020, 2040 and so on. */
export function yearPage(year: number) {
  const last = Math.ceil(year / length) * length;
  return Array.from({ length }, (_, index) => last - length + 1 + index);
}
