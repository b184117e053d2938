import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';
import { useCardHost } from './CardHost';
import { photoOf } from './photoOf';

type EntryPhotoProps = { entry: PedigreeEntry; size: number; ring: number; style?: StyleProp<ViewStyle> };

/** The photo of a small card in a ring of its sex, with the sign of that sex. */
export function EntryPhoto({ entry, size, ring, style }: EntryPhotoProps) {
  const { icon, fill, ink } = useCardHost().look.colorsOf(entry.sex);
  return (
    <View
      style={[styles.ring, { width: ring, height: ring, borderRadius: ring / 2, borderColor: fill }, style]}
    >
      <AnimalPhoto image={photoOf(entry)} size={size} />
      <View style={styles.badge}>
        <AppIcon color={ink} name={icon} size={14} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  badge: {
    position: 'absolute',
    right: -12,
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: palette.white,
    borderWidth: 1,
    borderColor: '#e7e7e7',
  },
});
