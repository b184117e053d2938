import NetInfo, { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo';

import { askServer } from './askServer';

/** true, false, or null while the system can't tell yet. */
export type Reachability = boolean | null;

// Where the system itself doesn't say, an outside address is tried every three seconds.
NetInfo.configure({ reachabilityShortTimeout: 3000, reachabilityLongTimeout: 3000 });

const serverPause = 30_000;

export async function isReachable(): Promise<Reachability> {
  return judge(await NetInfo.fetch());
}

/** Reports the present state at once, then every change. */
export function watchReachability(listener: (reachable: Reachability) => void): () => void {
  let latest: NetInfoState | undefined;
  let told: Reachability | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function report(state: NetInfoState, isNews: boolean) {
    clearTimeout(timer);
    latest = state;
    const reachable = await judge(state);
    if (latest !== state) return;
    if (isNews || reachable !== told) listener(reachable);
    told = reachable;
    // The system has no more to say then, but our server may come and go.
    if (isCutOff(state)) timer = setTimeout(() => void report(state, false), serverPause);
  }

  const stop = NetInfo.addEventListener((state) => void report(state, true));
  return () => {
    stop();
    clearTimeout(timer);
    latest = undefined;
  };
}

/** There is a network, and that address isn't reached through it. */
const isCutOff = (state: NetInfoState) => state.isConnected === true && state.isInternetReachable === false;

/** Schools, offices and filters against advertisements keep the address away, and let our server through. */
async function judge(state: NetInfoState): Promise<Reachability> {
  if (isCutOff(state)) return serverAnswers();
  answered = undefined;
  askedAt = 0;
  // In the first moments of a start, Android says that there is none before it has looked. On a network of a rare kind
  // it says so too, but knows whether there is internet.
  if (state.type === NetInfoStateType.unknown) return state.isInternetReachable || null;
  // Without a network, the answer to a question from before may still come in.
  return state.isConnected === false ? false : (state.isInternetReachable ?? null);
}

let answered: Promise<boolean> | undefined;
let askedAt = 0;

/** The last answer holds until the next one is there, so that nobody has to wait for it. */
function serverAnswers(): Promise<boolean> {
  if (answered && Date.now() - askedAt < serverPause) return answered;
  askedAt = Date.now();
  // Any answer will do.
  const asked = askServer().then((status) => status > 0);
  void asked.then(() => {
    if (answered) answered = asked;
  });
  return (answered ??= asked);
}
