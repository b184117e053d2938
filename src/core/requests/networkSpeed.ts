/** Milliseconds that the last requests took. */
const times: number[] = [];

export function noteRequestTime(time: number): void {
  times.push(time);
  if (times.length > 10) times.shift();
}

/** Whether another request takes hardly any time. The fastest counts, because a busy device delays some answers. */
export const isNetworkFast = () => Math.min(...times) < 500;
