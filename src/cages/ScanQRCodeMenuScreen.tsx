import { useEffect, useReducer, useRef, useState } from 'react';

import { AppEventBus, EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { openAddress } from '#/core/openAddress';
import { QRScanner } from '#/ui/camera/QRScanner';
import { MasterView } from '#/ui/core/MasterView';
import { BackHeader } from '#/ui/headers/BackHeader';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

import { readCageCardQrText } from './readCageCardQrText';

type ScanQRCodeMenuScreenProps = {
  navigation: AppNavigation;
  /** The scanner stands in a tab, below the header of another screen. */
  isTab?: boolean;
};

/** Opens the breeder or litter whose cage card is held before the camera. */
export function ScanQRCodeMenuScreen({ navigation, isTab = false }: ScanQRCodeMenuScreenProps) {
  // `QRScanner` reads one code, and the next one only after its owner has rendered again.
  const [, readNext] = useReducer((count: number) => count + 1, 0);
  useAppEvent(EventSubscription.QRScannerEvent, readNext);
  // The camera reports a code again and again: an address that was opened isn't opened a second time.
  const lastAddress = useRef('');
  // Below another screen the camera would go on, with its light and its heat.
  const [isCovered, setCovered] = useState(false);
  useEffect(() => {
    const endFocus = navigation.onFocus(() => {
      lastAddress.current = '';
      setCovered(false);
    });
    const endBlur = navigation.onBlur(() => setCovered(true));
    return () => {
      endFocus();
      endBlur();
    };
  }, [navigation]);

  function onRead(text: string) {
    if (!text) return;
    const read = readCageCardQrText(text);
    if (read.kind === 'litter') {
      navigation.navigate('LitterProfile', { litterId: read.id });
      AppEventBus.publish(EventSubscription.QRScannerLitterEvent, { litterId: read.id });
    } else if (read.kind === 'breeder') {
      navigation.navigate('BreederProfile', { id: read.id, rootIsKit: true });
      AppEventBus.publish(EventSubscription.QRScannerBreederEvent, { id: read.id });
    } else {
      readNext();
      if (text === lastAddress.current) return;
      lastAddress.current = text;
      void openAddress(text, (error) => console.log('An error occurred scanner', error));
    }
  }

  return (
    <MasterView>
      {!isTab && <BackHeader title="QR Scanner" onBack={navigation.goBack} />}
      {!isCovered && <QRScanner isShowScanBar onSucess={onRead} />}
    </MasterView>
  );
}
