import NetInfo from '@react-native-community/netinfo';

/** true, false, or null while the system can't tell yet. */
export type Reachability = boolean | null;

// Where the system itself doesn't say, the internet is tried every three seconds.
NetInfo.configure({ reachabilityShortTimeout: 3000, reachabilityLongTimeout: 3000 });

export async function isReachable(): Promise<Reachability> {
  return (await NetInfo.fetch()).isInternetReachable;
}

/** Reports the present state at once, then every change. */
export function watchReachability(listener: (reachable: Reachability) => void): () => void {
  return NetInfo.addEventListener((state) => listener(state.isInternetReachable));
}
