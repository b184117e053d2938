import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { askCameraPermission, type CameraPermission, cameraPermission, QrCamera } from '#/platform/QrCamera';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { palette } from '#/ui/core/palette';
import { CameraPermissionView } from './CameraPermissionView';
import { TorchButton } from './TorchButton';
import { ViewingSquare } from './ViewingSquare';

type QRScannerProps = {
  onSucess: (text: string) => void;
  /** A line that moves up and down while the camera looks for a code. */
  isShowScanBar?: boolean;
};

/**
 * The back camera, looking for QR codes. It reports one code, then none until it renders again: because its owner
 * does, or because the user switches the torch.
 */
export function QRScanner({ onSucess, isShowScanBar = false }: QRScannerProps) {
  const [permission, setPermission] = useState<CameraPermission | null>(null);
  const [isFlashOn, setFlashOn] = useState(false);
  const barCodeFlag = useRef(true);
  barCodeFlag.current = true;

  useEffect(() => void cameraPermission().then(setPermission), []);

  function handleRead(text: string) {
    if (!barCodeFlag.current) return;
    barCodeFlag.current = false;
    onSucess(text);
  }

  if (!permission) return <ProgressIndicator />;
  if (permission !== 'granted') {
    return (
      <CameraPermissionView
        isBlocked={permission === 'blocked'}
        onContinue={() => void askCameraPermission().then(setPermission)}
      />
    );
  }
  return (
    <View style={styles.scanner}>
      <QrCamera isTorchOn={isFlashOn} onRead={handleRead} />
      <ViewingSquare hasScanLine={isShowScanBar} />
      <TorchButton isOn={isFlashOn} onPress={() => setFlashOn(!isFlashOn)} />
    </View>
  );
}

const styles = StyleSheet.create({
  scanner: { flex: 1, backgroundColor: palette.black, overflow: 'hidden' },
});
