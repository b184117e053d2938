// Sets `__loadBundleAsync`, which is wrapped below.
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
 * `npm run build` moves the code that several screens share into a script of its own, because no start needs it. It is
 * fetched after the first screen has been drawn, and runs before the first screen that has its own script.
 */
function withSharedScript(load: Loader): Loader {
  const link = document.querySelector<HTMLLinkElement>('#shared-script');
  const shared = link?.href;
  if (!link || !shared) return load;
  requestAnimationFrame(() => setTimeout(() => (link.rel = 'preload'), pause));
  return async (address) => {
    // In this order: a screen that runs before the shared code stays broken.
    await load(shared);
    await load(address);
  };
}

/** A script that fails to load would crash the whole app, so without a connection it is tried again and again. */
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

/** In development, the script itself may be faulty, and the developer must see that error. */
const isUnreachable = (error: unknown) => !__DEV__ || error instanceof TypeError;
