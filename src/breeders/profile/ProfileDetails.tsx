import { ScrollView, StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { DetailRows } from './DetailRows';
import { furtherFacts, mainFacts, parentName } from './profileFacts';

type ProfileDetailsProps = {
  breeder: Breeder;
  onOpenKits: (isLiveKit: boolean) => void;
  onOpenPhotos: () => void;
};

/** What is known of the breeder itself. */
export function ProfileDetails({ breeder, onOpenKits, onOpenPhotos }: ProfileDetailsProps) {
  const tiles = [
    { title: 'LIVE KITS', count: breeder.live_kits, isLiveKit: true },
    { title: 'KITS TO DATE', count: breeder.kits, isLiveKit: false },
  ];
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.pair}>
        {tiles.map(({ title, count, isLiveKit }) => (
          <TouchArea key={title} style={[styles.half, styles.tile]} onPress={() => onOpenKits(isLiveKit)}>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.count}>
              {count ?? '--'}
            </AppText>
            <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.caption}>
              {title}
            </AppText>
          </TouchArea>
        ))}
      </View>
      <DetailRows facts={mainFacts(breeder)} />
      <View style={[styles.pair, styles.parents]}>
        {(['father', 'mother'] as const).map((parent) => (
          <View key={parent} style={styles.half}>
            <AppText style={styles.parent}>{parent === 'father' ? 'Father' : 'Mother'}</AppText>
            <AppText
              fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
              numberOfLines={2}
              style={styles.parentName}
            >
              {parentName(breeder, parent)}
            </AppText>
          </View>
        ))}
      </View>
      <DetailRows facts={furtherFacts(breeder)} />
      <TouchArea style={styles.link} onPress={onOpenPhotos}>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.linkText}>
          {'View all rabbit photos '}
        </AppText>
      </TouchArea>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignSelf: 'center', gap: 12, width: '100%', maxWidth: 700, padding: 12, paddingBottom: 24 },
  pair: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  tile: {
    alignItems: 'center',
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  count: { fontSize: 24, lineHeight: 30, color: palette.text },
  caption: { fontSize: 12, letterSpacing: 0.3, color: palette.muted },
  parents: { padding: 14, borderRadius: 8, backgroundColor: palette.white },
  parent: { marginBottom: 4, fontSize: 13, color: palette.muted },
  parentName: { fontSize: 16, lineHeight: 21, color: palette.text },
  link: { alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  linkText: { fontSize: 16, color: palette.primary },
});
