import { CameraView } from 'expo-camera';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

type Props = { isTorchOn: boolean; onRead: (text: string) => void };

/** The back camera's live picture, filling its parent. Calls `onRead` again and again while a QR code is in view. */
export function QrView({ isTorchOn, onRead }: Props) {
  // In the browser the camera keeps the first function that it is given.
  const newestOnRead = useRef(onRead);
  newestOnRead.current = onRead;
  const handleRead = useRef(({ data }: { data: string }) => newestOnRead.current(data)).current;

  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      facing="back"
      enableTorch={isTorchOn}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={handleRead}
    />
  );
}
