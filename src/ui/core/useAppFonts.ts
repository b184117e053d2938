import { useFonts } from 'expo-font';

import { fontFiles } from './fontFiles';

/**
 * Whether the first screen can be drawn: a phone doesn't redraw text when its font arrives later. The files
 * are part of the app, so this takes an instant. Should one be broken, the system's font does.
 */
export function useAppFonts(): boolean {
  const [isLoaded, error] = useFonts(fontFiles);
  return isLoaded || error !== null;
}
