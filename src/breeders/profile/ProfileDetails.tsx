import { ScrollView, StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { AppText } from '#/ui/core/AppText';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { FactRows } from './FactRows';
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
      <FactRows facts={mainFacts(breeder)} />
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
      <FactRows facts={furtherFacts(breeder)} />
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
    backgroundColor: ThemeConstants.WHITE_COLOR,
  },
  count: { fontSize: 24, lineHeight: 30, color: ThemeConstants.PRIMARY_FONT_COLOR },
  caption: { fontSize: 12, letterSpacing: 0.3, color: ThemeConstants.SECONDARY_FONT_COLOR_NEW },
  parents: { padding: 14, borderRadius: 8, backgroundColor: ThemeConstants.WHITE_COLOR },
  parent: { marginBottom: 4, fontSize: 13, color: ThemeConstants.SECONDARY_FONT_COLOR_NEW },
  parentName: { fontSize: 16, lineHeight: 21, color: ThemeConstants.PRIMARY_FONT_COLOR },
  link: { alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  linkText: { fontSize: 16, color: ThemeConstants.BUCK4COLOR },
});
