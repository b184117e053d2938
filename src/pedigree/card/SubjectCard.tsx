import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import { PedigreeNotes } from '#/pedigree/notes/PedigreeNotes';
import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { AnimalPhoto } from '#/ui/photos/AnimalPhoto';
import { useCardHost } from './CardHost';
import { cardShadow } from './cardShadow';
import { FieldGrid } from './FieldGrid';
import { NameLines } from './NameLines';
import { photoOf } from './photoOf';

/** The animal whose pedigree is shown, in the tree that grows to the right. */
export const SubjectCard = memo(function SubjectCard({ entry }: { entry: PedigreeEntry }) {
  const { look, isTab, hasSubjectMenu, actions } = useCardHost();
  const { fill, onFill, ink, icon } = look.colorsOf(entry.sex);
  const hasPhoto = look.shows('photo');
  return (
    <Pressable
      accessible={false}
      role="group"
      style={[styles.card, look.outer, { borderColor: fill }]}
      onPress={() => actions.current.pressSubject()}
    >
      <View style={[look.inner, { borderColor: fill }]}>
        <View style={[styles.header, { backgroundColor: fill }]}>
          <View style={styles.row}>
            <NameLines isSubject entry={entry} />
            {hasSubjectMenu && (
              <TouchArea
                accessibilityLabel={`Menu of ${entry.name || 'this breeder'}`}
                style={styles.menu}
                onPress={() => actions.current.openSubjectMenu()}
              >
                <AppIcon color={onFill} name="ellipsis-h" size={25} />
              </TouchArea>
            )}
            <View style={styles.sex}>
              <AppIcon color={ink} name={icon} size={26} />
            </View>
          </View>
          {hasPhoto && (
            <AnimalPhoto image={photoOf(entry)} size={106} style={[styles.photo, isTab && styles.hanging]} />
          )}
        </View>
        <View style={[styles.details, hasPhoto && isTab && styles.below]}>
          <FieldGrid entry={entry} />
          <PedigreeNotes entry={entry} />
        </View>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: {
    width: 450,
    minHeight: 65,
    borderRadius: 6,
    backgroundColor: palette.white,
    // The bar of its frame has square corners.
    overflow: 'hidden',
    ...cardShadow,
    cursor: 'auto',
  },
  header: { paddingHorizontal: 22, paddingVertical: 14 },
  row: { flexDirection: 'row', alignItems: 'center' },
  menu: { alignItems: 'center', justifyContent: 'center', width: 64, height: 56 },
  sex: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 38,
    height: 38,
    borderRadius: 19,
    backgroundColor: palette.white,
  },
  photo: {
    marginTop: 10,
    borderWidth: 3,
    borderColor: palette.white,
    backgroundColor: palette.white,
  },
  // Below the profile's own band, the photo hangs over the edge of the filling.
  hanging: { alignSelf: 'center', marginBottom: -64 },
  details: { paddingHorizontal: 22, paddingVertical: 10 },
  below: { paddingTop: 56 },
});
