type PieSlice = {
  path: string;
  /** Where the slice has the most room for its text. */
  x: number;
  y: number;
  /** Of the whole, from 0 to 1. */
  share: number;
};

/** The slices of a pie around (0, 0), clockwise from the top. A value of 0 has no path. */
export function pieSlices(values: readonly number[], radius: number): PieSlice[] {
  const total = values.reduce((sum, value) => sum + Math.max(value, 0), 0);
  let before = 0;
  return values.map((value) => {
    const share = total > 0 ? Math.max(value, 0) / total : 0;
    const [from, to] = [before, before + share];
    before = to;
    // The one slice of a whole pie carries its text in the centre.
    const middle = share === 1 ? { x: 0, y: 0 } : placeAt((from + to) / 2, (2 / 3) * radius);
    return { path: slicePath(from, to, radius), share, ...middle };
  });
}

function placeAt(turn: number, radius: number) {
  const angle = 2 * Math.PI * turn;
  return { x: radius * Math.sin(angle), y: -radius * Math.cos(angle) };
}

function slicePath(from: number, to: number, radius: number) {
  if (to === from) return '';
  // An arc that ends where it starts isn't drawn at all, so a whole pie takes two of them.
  if (to - from >= 1) {
    return `M0 ${-radius}A${radius} ${radius} 0 1 1 0 ${radius}A${radius} ${radius} 0 1 1 0 ${-radius}Z`;
  }
  const [start, end] = [placeAt(from, radius), placeAt(to, radius)];
  const isLarge = to - from > 0.5 ? 1 : 0;
  return `M0 0L${start.x} ${start.y}A${radius} ${radius} 0 ${isLarge} 1 ${end.x} ${end.y}Z`;
}
