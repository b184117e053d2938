// Brings the loader that is wrapped below.
import 'expo';

type Loader = (address: string) => Promise<void>;

/**
 * The script with what several screens share grows with the app, and no start needs it: `npm run build` takes it out
 * of the page's own scripts and only has it fetched. Here it comes with the first screen that is loaded by itself.
 */
export function postponeSharedScript(): void {
  const shared = document.querySelector<HTMLLinkElement>('#shared-script')?.href;
  const bundler = globalThis as { __loadBundleAsync?: Loader };
  const load = bundler.__loadBundleAsync;
  if (!shared || !load) return;
  bundler.__loadBundleAsync = async (address) => {
    // In this order: a screen that runs without what it shares stays broken.
    await load(shared);
    await load(address);
  };
}
