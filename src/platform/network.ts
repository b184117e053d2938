import NetInfo, { type NetInfoState, NetInfoStateType } from '@react-native-community/netinfo';

import { askServer } from './askServer';

/** true, false, or null while the system can't tell yet. */
export type Reachability = boolean | null;

// Where the system doesn't know whether there is internet, the library tries an outside address every three seconds.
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
    // The system reports nothing more in this state, but our server may come and go.
    if (isCutOff(state)) timer = setTimeout(() => void report(state, false), serverPause);
  }

  const stop = NetInfo.addEventListener((state) => void report(state, true));
  return () => {
    stop();
    clearTimeout(timer);
    latest = undefined;
  };
}

/** There is a network, but the outside address can't be reached through it. */
const isCutOff = (state: NetInfoState) => state.isConnected === true && state.isInternetReachable === false;

/** Schools, offices and ad blockers may block the outside address but not our server, so that is asked then. */
async function judge(state: NetInfoState): Promise<Reachability> {
  if (isCutOff(state)) return serverAnswers();
  answered = undefined;
  askedAt = 0;
  // Android reports the type "unknown" in the first moments of a start, before it has looked, and also on rare kinds of
  // networks. Only on those does it know that there is internet.
  if (state.type === NetInfoStateType.unknown) return state.isInternetReachable || null;
  // Without a network, `isInternetReachable` may still be the result of an earlier check.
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
