import * as ScreenOrientation from 'expo-screen-orientation';

export type Orientation = 'PORTRAIT' | 'LANDSCAPE' | 'PORTRAITUPSIDEDOWN' | 'UNKNOWN';

const orientations: Record<ScreenOrientation.Orientation, Orientation> = {
  [ScreenOrientation.Orientation.UNKNOWN]: 'UNKNOWN',
  [ScreenOrientation.Orientation.PORTRAIT_UP]: 'PORTRAIT',
  [ScreenOrientation.Orientation.PORTRAIT_DOWN]: 'PORTRAITUPSIDEDOWN',
  [ScreenOrientation.Orientation.LANDSCAPE_LEFT]: 'LANDSCAPE',
  [ScreenOrientation.Orientation.LANDSCAPE_RIGHT]: 'LANDSCAPE',
};

/** Tells of each turn of the screen until the function that it gives back is called. */
export function onOrientationChange(listener: (orientation: Orientation) => void): () => void {
  const subscription = ScreenOrientation.addOrientationChangeListener(({ orientationInfo }) =>
    listener(orientations[orientationInfo.orientation]),
  );
  return () => subscription.remove();
}

// Most browsers, and some tablets, can't be locked; the screens work either way up.

const ignore = () => {};

export async function lockToPortrait(): Promise<void> {
  await ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.PORTRAIT_UP).catch(ignore);
}

export async function lockToLandscape(): Promise<void> {
  await ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.LANDSCAPE).catch(ignore);
}

export async function unlockOrientation(): Promise<void> {
  await ScreenOrientation.unlockAsync().catch(ignore);
}
