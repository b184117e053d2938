import { StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { useInsets } from '#/ui/core/useInsets';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';

/** Who the profile is about, on the colour of its sex. */
export function ProfileBand({ breeder, color }: { breeder: Partial<Breeder>; color: string }) {
  const insets = useInsets();
  const isBuck = breeder.sex === 'buck';
  return (
    <View
      style={[
        styles.band,
        { backgroundColor: color, paddingLeft: insets.left + 14, paddingRight: insets.right + 14 },
      ]}
    >
      <View style={styles.photo}>
        <AnimalPhoto image={breeder.image} size={55} />
      </View>
      <View style={styles.badge}>
        <AppIcon
          accessibilityLabel={isBuck ? 'Buck' : 'Doe'}
          color={isBuck ? palette.buckDeep : palette.doeBright}
          name={isBuck ? 'mars' : 'venus'}
          size={14}
        />
      </View>
      <View style={styles.names}>
        <AppText numberOfLines={1} style={styles.small}>
          {breeder.prefix?.toUpperCase() || '--'}
        </AppText>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} numberOfLines={2} style={styles.name}>
          {breeder.name}
        </AppText>
      </View>
      <AppText
        fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
        numberOfLines={3}
        style={[styles.small, styles.tattoo]}
      >
        {breeder.tattoo?.toUpperCase() || '--'}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', minHeight: 76, paddingVertical: 8 },
  photo: { padding: 2, borderRadius: 30, backgroundColor: palette.white },
  badge: {
    alignItems: 'center',
    alignSelf: 'flex-end',
    justifyContent: 'center',
    width: 24,
    height: 24,
    marginLeft: -18,
    borderRadius: 12,
    backgroundColor: palette.white,
  },
  names: { flex: 1, marginHorizontal: 12 },
  name: { fontSize: 18, lineHeight: 22, color: palette.white },
  small: { fontSize: 14, lineHeight: 18, color: palette.white },
  tattoo: { maxWidth: '38%', textAlign: 'right' },
});
