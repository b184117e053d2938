import { useFonts } from 'expo-font';
import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';
import { useEffect } from 'react';

import { fontFiles } from './fontFiles';

void preventAutoHideAsync();

/**
 * Whether the first screen can be drawn: a phone doesn't redraw text when its font arrives later. The files
 * are part of the app, so this takes an instant, in which the system's start picture stays. Should one be
 * broken, the system's font does.
 */
export function useAppFonts(): boolean {
  const [isLoaded, error] = useFonts(fontFiles);
  const isReady = isLoaded || error !== null;
  useEffect(() => {
    if (isReady) void hideAsync();
  }, [isReady]);
  return isReady;
}
