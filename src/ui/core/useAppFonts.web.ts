import { fontFiles } from './fontFiles';

/** A browser needn't wait: it shows text in a font of its own until ours arrive, and the icons afterwards. */
export function useAppFonts(): boolean {
  return true;
}

/** In a browser, the import of a file gives its address. */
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

// The first frame uses the browser's own font in any case, and adding ours earlier would delay it.
requestAnimationFrame(() => setTimeout(addFonts));
