import { useFonts } from 'expo-font';
import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { useEffect } from 'react';

import { fontFiles } from './fontFiles';

void preventAutoHideAsync();

/**
 * Whether the first screen can be drawn. A phone doesn't redraw text when its font arrives later, so the start
 * picture stays for the instant in which the fonts load. If a font file is broken, the system's font takes its place.
 */
export function useAppFonts(): boolean {
  const [isLoaded, error] = useFonts(fontFiles);
  const isReady = isLoaded || error !== null;
  useEffect(() => {
    if (isReady) void hideAsync();
  }, [isReady]);
  return isReady;
}
