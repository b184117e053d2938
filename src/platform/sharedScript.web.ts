// Brings the loader that is wrapped below.
import 'expo';

type Loader = (address: string) => Promise<void>;

/** Lets the first screen stand before more is fetched. */
const pause = 200;

/**
 * The script with what several screens share grows with the app, and no start needs it: `npm run build` takes it out
 * of the page's own scripts. It is fetched once the first screen stands, and runs with the first screen that is loaded
 * by itself.
 */
export function postponeSharedScript(): void {
  const link = document.querySelector<HTMLLinkElement>('#shared-script');
  const shared = link?.href;
  const bundler = globalThis as { __loadBundleAsync?: Loader };
  const load = bundler.__loadBundleAsync;
  if (!link || !shared || !load) return;
  requestAnimationFrame(() => setTimeout(() => (link.rel = 'preload'), pause));
  bundler.__loadBundleAsync = async (address) => {
    // In this order: a screen that runs without what it shares stays broken.
    await load(shared);
    await load(address);
  };
}
