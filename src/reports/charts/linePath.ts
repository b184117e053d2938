type Place = { x: number; y: number };

/**
 * The line through the points, in their order. It starts anew where the age falls back: there the weights of
 * the next kit begin.
 */
export function linePath(places: readonly Place[]) {
  return places
    .map(({ x, y }, index) => `${x >= (places[index - 1]?.x ?? Infinity) ? 'L' : 'M'}${x} ${y}`)
    .join('');
}

/** A dot at each place, all in one path: a large rabbitry has thousands. */
export function dotsPath(places: readonly Place[], radius: number) {
  const half = (way: number) => `a${radius} ${radius} 0 1 0 ${2 * way * radius} 0`;
  return places.map(({ x, y }) => `M${x - radius} ${y}${half(1)}${half(-1)}`).join('');
}

/** The place nearest to a touch, within the reach of a finger. */
export function nearestPlace<P extends Place>(places: readonly P[], touch: Place, reach = 30): P | null {
  let nearest: P | null = null;
  let least = reach;
  for (const place of places) {
    const distance = Math.hypot(place.x - touch.x, place.y - touch.y);
    if (distance <= least) [nearest, least] = [place, distance];
  }
  return nearest;
}
