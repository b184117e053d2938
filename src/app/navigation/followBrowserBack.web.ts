import { rootNavigation } from '#/app/navigation/rootNavigation';
import { backOfWindow, watchWindows } from '#/ui/core/windowOrder';

/** How many times Back can be pressed in a row before the page has returned to its place. */
const reserve = 3;

/**
 * Milliseconds to wait before the app moves in the history itself, which would cancel a Back that is pressed at the
 * same time.
 */
const calm = 400;

type State = { index?: number; routes: { name: string; state?: State }[] };

function countBehind({ index = 0, routes }: State): number {
  const inside = routes[index]?.state;
  return index + (inside ? countBehind(inside) : 0);
}

/** The start picture isn't one: Back would lead from it to the same screen again. */
function hasScreenBehind(): boolean {
  const state: State | undefined = rootNavigation.isReady() ? rootNavigation.getRootState() : undefined;
  if (!state) return false;
  return countBehind(state) > (state.routes[0]?.name === 'LaunchScreen' ? 1 : 0);
}

/**
 * Makes the browser's Back what the system's back is on a phone. The first screen is one entry of the history. While
 * anything can be closed the page stands a few entries further: Back takes one of them, the app closes what is in front,
 * and returns to its place. An entry for each screen and sheet would have to be taken back whenever one is closed by its
 * own button.
 */
export function followBrowserBack(): () => void {
  const placeNow = () => Number(history.state ?? 0);
  let place = placeNow();
  /** The place in the history to which the app itself is going; its `popstate` event is to be ignored. */
  let target: number | undefined;
  let hasReserve = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const canGoBack = () => backOfWindow() !== undefined || hasScreenBehind();

  function settle() {
    const wanted = canGoBack() ? reserve : 0;
    if (place === wanted || target !== undefined) return;
    if (place === 0 && !hasReserve) {
      // Only once, after a touch: browsers pass over entries that a page makes by itself.
      hasReserve = true;
      while (place < reserve) history.pushState((place += 1), '');
    } else {
      target = wanted;
      history.go(wanted - place);
    }
  }

  function settleSoon() {
    clearTimeout(timer);
    timer = setTimeout(settle, place === 0 ? 0 : calm);
  }

  function closeInFront() {
    const message = document.querySelector('dialog[open]');
    const closeWindow = backOfWindow();
    if (message) message.dispatchEvent(new Event('cancel', { cancelable: true }));
    else if (closeWindow) closeWindow();
    else if (hasScreenBehind()) rootNavigation.goBack();
  }

  function onMove() {
    const before = place;
    place = placeNow();
    const isOwn = place === target;
    target = undefined;
    if (!isOwn && place < before) closeInFront();
    settleSoon();
  }

  const endWindows = watchWindows(settleSoon);
  const endScreens = rootNavigation.addListener('state', settleSoon);
  window.addEventListener('popstate', onMove);
  settleSoon();
  return () => {
    clearTimeout(timer);
    endWindows();
    endScreens();
    window.removeEventListener('popstate', onMove);
  };
}
