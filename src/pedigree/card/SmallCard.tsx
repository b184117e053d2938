import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { useCardHost } from './CardHost';
import { cardShadow } from './cardShadow';
import { EntryPhoto } from './EntryPhoto';

type SmallCardProps = {
  entry: PedigreeEntry;
  /** How much room it has: the animal itself the whole width, a parent half of it, anybody else a quarter. */
  place: 'subject' | 'parent' | 'ancestor';
};

/** An animal in the tree that grows downwards. A touch opens its form. */
export const SmallCard = memo(function SmallCard({ entry, place }: SmallCardProps) {
  const { look, isUpright, actions } = useCardHost();
  const { fill, ink } = look.colorsOf(entry.sex);
  const isSubject = place === 'subject';
  const isNarrow = place === 'ancestor';
  const name = [entry.prefix, entry.name].filter(Boolean).join(' ') || '--';
  const small = isNarrow && isUpright;
  return (
    <TouchArea
      accessibilityLabel={`Edit ${name}`}
      style={[
        styles.card,
        isSubject ? styles.subject : cardShadow,
        look.outer,
        { borderColor: fill, minHeight: isSubject ? 62 : 52 },
      ]}
      onPress={() => actions.current.viewPedigree(entry)}
    >
      <View style={[styles.content, isNarrow ? styles.stack : styles.row, look.inner, { borderColor: fill }]}>
        {look.shows('photo') && (
          <EntryPhoto
            entry={entry}
            ring={isSubject ? 53 : 43}
            size={isSubject ? 47 : 37}
            style={isNarrow && styles.lone}
          />
        )}
        <View style={[styles.text, isNarrow && styles.centred]}>
          <AppText
            fontType={isNarrow ? ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD : ThemeConstants.SF_PRO_DISPLAY_BOLD}
            numberOfLines={2}
            style={[
              styles.name,
              { fontSize: isSubject ? 17 : small ? 11 : 15 },
              isNarrow && styles.centredText,
            ]}
          >
            {name}
          </AppText>
          {look.shows('color') && !!entry.color && (
            <AppText
              fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD}
              numberOfLines={2}
              style={[styles.color, isNarrow && styles.centredText]}
            >
              {!isNarrow && <AppText style={{ color: ink }}>Color: </AppText>}
              {entry.color.toUpperCase()}
            </AppText>
          )}
        </View>
      </View>
    </TouchArea>
  );
});

const styles = StyleSheet.create({
  card: {
    // Wide enough for a finger, even without a photo and a name.
    minWidth: 60,
    maxWidth: '100%',
    marginBottom: 10,
    borderWidth: 1,
    borderRadius: 10,
    backgroundColor: palette.white,
    // Otherwise the square corners of the coloured bar inside would stand out of the round ones.
    overflow: 'hidden',
  },
  subject: { minWidth: 250, maxWidth: 300 },
  content: { flexGrow: 1, alignItems: 'center', gap: 4 },
  row: { flexDirection: 'row', gap: 20, paddingHorizontal: 10, paddingVertical: 8 },
  stack: { justifyContent: 'center', padding: 5 },
  // Keeps the sign of the sex, which hangs over the photo's ring, clear of the frame.
  lone: { marginHorizontal: 8 },
  text: { flexShrink: 1, gap: 2 },
  centred: { alignItems: 'center' },
  centredText: { textAlign: 'center' },
  name: { color: '#343434' },
  color: { fontSize: 10, color: 'rgba(60, 60, 67, 0.6)' },
});
