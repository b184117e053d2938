import { type ComponentProps, lazy, Suspense } from 'react';

import type { CameraPermission } from './cameraPermission';
import type { QrView } from './QrView';

export type { CameraPermission };

/** The camera's code is loaded at its first use, because few breeders scan in a browser. */
const camera = () => import('./browserCamera');

const LateView = lazy(async () => {
  const { prepareReader, QrView: View } = await camera();
  await prepareReader().catch((error: unknown) => console.warn('The reader of QR codes is missing', error));
  return { default: View };
});

export const QrCamera = (props: ComponentProps<typeof QrView>) => (
  <Suspense fallback={null}>
    <LateView {...props} />
  </Suspense>
);

export const cameraPermission = async (): Promise<CameraPermission> => (await camera()).cameraPermission();
export const askCameraPermission = async (): Promise<CameraPermission> =>
  (await camera()).askCameraPermission();
export const openAppSettings = async (): Promise<void> => (await camera()).openAppSettings();
