import { Asset } from 'expo-asset';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';

export * from './cameraPermission';
export { QrView } from './QrView';

/** Few browsers read QR codes by themselves. For the others the reader comes from the app's own address. */
export async function prepareReader(): Promise<void> {
  if ('BarcodeDetector' in globalThis) return;
  const { prepareZXingModule } = await import('barcode-detector/ponyfill');
  prepareZXingModule({ overrides: { locateFile: () => Asset.fromModule(reader).uri } });
}
