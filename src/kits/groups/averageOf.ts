/** An equal part of a number that was typed in; empty where there is none. */
export function averageOf(total: string, count: number, digits = 2): string {
  const average = Number.parseFloat(total) / count;
  if (!average || !Number.isFinite(average)) return '';
  // 2.01 halved is a trifle less than 1.005 to a computer, and would be rounded down.
  const scale = 10 ** digits;
  return (Math.round(Number((average * scale).toFixed(6))) / scale).toFixed(digits);
}
