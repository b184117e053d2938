import { StyleSheet, View } from 'react-native';

import { isAndroid } from '#/platform/device';
import { openAppSettings } from '#/platform/QrCamera';
import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';

type CameraPermissionViewProps = {
  /** The system won't ask the user again. */
  isBlocked: boolean;
  onContinue: () => void;
};

/** Says what the camera is needed for, and how it is allowed. */
export function CameraPermissionView({ isBlocked, onContinue }: CameraPermissionViewProps) {
  return (
    <View style={styles.screen}>
      <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.title}>
        Camera Access
      </AppText>
      <AppText style={styles.text}>
        Quillmere needs permission to access your Camera, so that you can scan QRCode.
      </AppText>
      {isBlocked && (
        <AppText style={styles.text}>
          {isAndroid
            ? "To enable access, goto 'Settings' and grant Camera permission for Quillmere."
            : "To enable access, tap 'Open settings' and turn on Camera."}
        </AppText>
      )}
      {!isBlocked && <RadiusButton fontSize={17} height={48} title="Continue" onPress={onContinue} />}
      {isBlocked && !isAndroid && (
        <RadiusButton
          fontSize={17}
          height={48}
          title="Open settings"
          onPress={() => void openAppSettings()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 420,
    paddingHorizontal: 30,
  },
  title: { fontSize: 20, lineHeight: 26, color: palette.text, textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 22, color: palette.softText, textAlign: 'center' },
});
