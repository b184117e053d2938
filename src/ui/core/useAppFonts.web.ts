import { fontFiles } from './fontFiles';

/**
 * A browser needn't wait: told where the fonts are, it fetches those that are drawn, shows text in one of
 * its own until they arrive, and icons as soon as they do.
 */
export function useAppFonts(): boolean {
  return true;
}

/** In a browser, a file of the app is known by its address. */
const addresses = fontFiles as Record<string, unknown>;

function fontFace([family, address]: [string, unknown]): string {
  const display = family.startsWith('FontAwesome') ? 'block' : 'swap';
  return `@font-face{font-family:"${family}";src:url("${address}");font-display:${display}}`;
}

function addFonts() {
  const style = document.createElement('style');
  style.textContent = Object.entries(addresses).map(fontFace).join('\n');
  document.head.append(style);
}

// The first frame is drawn in letters of the browser's own in any case: to look these up first only holds it up.
requestAnimationFrame(() => setTimeout(addFonts));
