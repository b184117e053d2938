import { isReachable } from '#/platform/network';

export const NetworkStatus = {
  /** Asks once: true, false, or null while the system can't tell yet. */
  isConnected: (): Promise<boolean | null> => isReachable(),
};
