import { Accelerometer } from 'expo-sensors';

import { shakeDetector } from './shakeDetector';

/** Calls the listener each time the device is shaken, until the function that it gives back is called. */
export function onShake(listener: () => void): () => void {
  const isShaken = shakeDetector();
  Accelerometer.setUpdateInterval(100);
  const subscription = Accelerometer.addListener(({ x, y, z }) => {
    if (isShaken(Math.hypot(x, y, z), Date.now())) listener();
  });
  return () => subscription.remove();
}
