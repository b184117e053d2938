import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import { PedigreeNotes } from '#/pedigree/notes/PedigreeNotes';
import { AppIcon } from '#/ui/core/AppIcon';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { useCardHost } from './CardHost';
import { cardShadow } from './cardShadow';
import { EntryPhoto } from './EntryPhoto';
import { FieldGrid } from './FieldGrid';
import { gridFields } from './gridFields';
import { NameLines } from './NameLines';
import { Unfolded } from './Unfolded';

/** An ancestor in the tree that grows to the right. A touch unfolds what else is known of it. */
export const AncestorCard = memo(function AncestorCard({ entry }: { entry: PedigreeEntry }) {
  const { look, isStored, actions } = useCardHost();
  const [isOpen, setOpen] = useState(false);
  const borderColor = look.colorsOf(entry.sex).fill;
  const toggle = () => setOpen(!isOpen);
  const name = entry.name || 'unknown ancestor';
  return (
    <Pressable
      accessible={false}
      role="group"
      style={[styles.card, look.outer, { borderColor }]}
      onPress={toggle}
    >
      <View style={[look.inner, { borderColor }]}>
        <View style={styles.header}>
          {look.shows('photo') && <EntryPhoto entry={entry} ring={56} size={50} />}
          <NameLines entry={entry} />
          {isStored && (
            <TouchArea
              accessibilityLabel={`Menu of ${name}`}
              style={styles.button}
              onPress={() => actions.current.openMenu(entry)}
            >
              <AppIcon color={grey} name="ellipsis-h" size={18} />
            </TouchArea>
          )}
          <TouchArea
            accessibilityLabel={`Details of ${name}`}
            aria-expanded={isOpen}
            style={styles.button}
            onPress={toggle}
          >
            <AppIcon color={grey} name={isOpen ? 'chevron-circle-up' : 'chevron-circle-down'} size={22} />
          </TouchArea>
        </View>
        {gridFields(entry, look).length > 0 && (
          <Unfolded isOpen={isOpen} style={styles.details}>
            <FieldGrid entry={entry} />
            <PedigreeNotes entry={entry} />
          </Unfolded>
        )}
      </View>
    </Pressable>
  );
});

const grey = '#919191';

const styles = StyleSheet.create({
  card: {
    width: 385,
    minHeight: 65,
    marginVertical: 20,
    borderRadius: 6,
    backgroundColor: palette.white,
    ...cardShadow,
    cursor: 'auto',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingLeft: 18, paddingVertical: 8 },
  // At the size in which the tree opens they are as large as a fingertip.
  button: { alignItems: 'center', justifyContent: 'center', width: 56, height: 60, marginLeft: -20 },
  details: { paddingHorizontal: 18, paddingBottom: 8 },
});
