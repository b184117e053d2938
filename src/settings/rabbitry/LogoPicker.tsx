/*
 * Shows the logo of the rabbitry as a square with two actions laid over its lower edge, or a round
 * placeholder that asks for one. It holds no state: a tap calls back to the parent, which passes
 * the resulting path in again. Picking serves both adding and changing, so the parent learns of
 * two events, a pick and a removal.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { defaultPicture } from '#/api/images/defaultPicture';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';
import { CameraBadge } from '#/ui/photos/CameraBadge';

type LogoPickerProps = {
  /** Where the shown logo lies, on the device or at the host. */
  path?: string;
  /**
   * Blocks picking and removing alike, so the logo cannot change while this is set.
   */
  disabled: boolean;
  onPick: () => void;
  onRemove: () => void;
};

export function LogoPicker({ path, disabled, onPick, onRemove }: LogoPickerProps) {
  // The default picture counts as no logo, just like a missing or empty path. Otherwise the user
  // would be offered to remove a picture that was never chosen.
  const hasLogo = Boolean(path) && path !== defaultPicture;
  return (
    <View style={styles.block}>
      {hasLogo ? (
        <View style={styles.logo}>
          <Image contentFit="contain" source={path} style={styles.picture} />
          <View style={styles.strip}>
            <TouchArea
              accessibilityLabel="Change logo"
              disabled={disabled}
              style={styles.action}
              onPress={onPick}
            >
              <AppIcon color={palette.white} name="pencil-alt" size={16} />
            </TouchArea>
            <TouchArea
              accessibilityLabel="Remove logo"
              disabled={disabled}
              style={styles.action}
              onPress={onRemove}
            >
              <AppIcon color={palette.white} name="trash-alt" size={16} />
            </TouchArea>
          </View>
        </View>
      ) : (
        <TouchArea accessibilityLabel="Add logo" disabled={disabled} style={styles.frame} onPress={onPick}>
          <AnimalPhoto size={80} />
          <CameraBadge />
        </TouchArea>
      )}
      <AppText style={styles.caption}>Logo</AppText>
    </View>
  );
}

/**
 * The strip lies over the lowest 40 of the 110 points of the logo, and the hidden overflow cuts
 * its corners to the radius of 8. The radius of 55 is half of 110, which makes the placeholder a
 * circle of the same width, so the page does not jump when a logo is added or removed.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8 },
  logo: {
    width: 110,
    height: 110,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: palette.white,
  },
  picture: { width: 110, height: 110 },
  strip: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    backgroundColor: '#000000a0',
  },
  action: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 40 },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 110,
    height: 110,
    borderRadius: 55,
    backgroundColor: palette.line,
  },
  caption: { fontSize: 14, color: palette.muted },
});
