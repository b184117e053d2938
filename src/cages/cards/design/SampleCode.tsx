import { Image } from 'expo-image';
import { View } from 'react-native';

import { QrCodeIcon } from '#/images/icons/QrCodeIcon';
import { palette } from '#/ui/core/palette';
import { Images } from '#/ui/tables/Images';

const size = 90;

/** Holds the place of the code that each printed card has of its own. */
export function SampleCode() {
  return (
    <View accessibilityLabel="QR code" role="img">
      {Images.DemoQRCode ? (
        <Image source={Images.DemoQRCode} style={{ width: size, height: size }} />
      ) : (
        <QrCodeIcon color={palette.black} size={size} />
      )}
    </View>
  );
}
