import type { Reachability } from './network';

export async function isReachable(): Promise<Reachability> {
  return navigator.onLine;
}

/** Reports the present state at once, then every change. */
export function watchReachability(listener: (reachable: Reachability) => void): () => void {
  const report = () => listener(navigator.onLine);
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  report();
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
}
