import { Asset } from 'expo-asset';
import { type ComponentProps, useEffect, useState } from 'react';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';

import { QrView } from './QrView';

export * from './cameraPermission';

/** Few browsers read QR codes by themselves. For the others the reader comes from the app's own address. */
async function prepareReader(): Promise<void> {
  if ('BarcodeDetector' in globalThis) return;
  const { prepareZXingModule } = await import('barcode-detector/ponyfill');
  prepareZXingModule({ overrides: { locateFile: () => Asset.fromModule(reader).uri } });
}

export function QrCamera(props: ComponentProps<typeof QrView>) {
  const [isReady, setReady] = useState(false);
  useEffect(() => void prepareReader().finally(() => setReady(true)), []);
  return isReady && <QrView {...props} />;
}
