import { Asset } from 'expo-asset';

import { fontFiles } from './fontFiles';

/**
 * A browser needn't wait: told where the fonts are, it fetches those that are drawn, shows text in one of
 * its own until they arrive, and icons as soon as they do.
 */
export function useAppFonts(): boolean {
  return true;
}

function fontFace([family, file]: [string, number]): string {
  const display = family.startsWith('FontAwesome') ? 'block' : 'swap';
  return `@font-face{font-family:"${family}";src:url("${Asset.fromModule(file).uri}");font-display:${display}}`;
}

const style = document.createElement('style');
style.textContent = Object.entries(fontFiles).map(fontFace).join('\n');
document.head.append(style);
