import { isReachable, type Reachability, watchReachability } from '#/platform/network';

export const NetworkStatus = {
  /** Asks once: true, false, or null while the system can't tell yet. */
  isConnected: (): Promise<Reachability> => isReachable(),

  /** The next certain answer; null when there is none within a few seconds. */
  async whenCertain(patience = 5000): Promise<Reachability> {
    let stop: (() => void) | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const answer = await new Promise<Reachability>((resolve) => {
      stop = watchReachability((reachable) => reachable !== null && resolve(reachable));
      timer = setTimeout(() => resolve(null), patience);
    });
    stop?.();
    clearTimeout(timer);
    return answer;
  },
};
