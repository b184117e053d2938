// Brings the loader that is wrapped below.
import 'expo';

import { showAlert } from './alert';

type Loader = (address: string) => Promise<void>;

/** Lets the first screen stand before more is fetched. */
const pause = 200;

const retryDelay = 3000;
const lostConnection = {
  title: '',
  message: 'There is no connection right now. What is missing appears when it is back.',
};

/** A browser fetches the code of a screen when it is first opened. */
export function prepareScreenScripts(): void {
  const bundler = globalThis as { __loadBundleAsync?: Loader };
  if (!bundler.__loadBundleAsync) return;
  const load = untilItArrives(bundler.__loadBundleAsync);
  bundler.__loadBundleAsync = withSharedScript(load);
}

/**
 * The script with what several screens share grows with the app, and no start needs it: `npm run build` takes it out
 * of the page's own scripts. It is fetched once the first screen stands, and runs with the first screen that is loaded
 * by itself.
 */
function withSharedScript(load: Loader): Loader {
  const link = document.querySelector<HTMLLinkElement>('#shared-script');
  const shared = link?.href;
  if (!link || !shared) return load;
  requestAnimationFrame(() => setTimeout(() => (link.rel = 'preload'), pause));
  return async (address) => {
    // In this order: a screen that runs without what it shares stays broken.
    await load(shared);
    await load(address);
  };
}

/** A script that fails to load would take the whole app off the page. Without a connection it is waited for. */
function untilItArrives(load: Loader): Loader {
  return async (address) => {
    for (let isFirst = true; ; isFirst = false) {
      try {
        return await load(address);
      } catch (error) {
        if (!isUnreachable(error)) throw error;
        if (isFirst) showAlert(lostConnection);
        await new Promise((resolve) => setTimeout(resolve, retryDelay));
      }
    }
  };
}

/** While the app is developed, a script may also arrive with a fault, which the developer must see. */
const isUnreachable = (error: unknown) => !__DEV__ || error instanceof TypeError;
