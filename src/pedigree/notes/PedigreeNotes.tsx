import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import { useCardHost } from '#/pedigree/card/CardHost';
import { Unfolded } from '#/pedigree/card/Unfolded';
import { SwitchRow } from '#/ui/actions/SwitchRow';
import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { MenuButton } from '#/ui/buttons/MenuButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { usePedigreeNotes } from './usePedigreeNotes';

/** The notes of a card, which its user shows, adds, changes and deletes. */
export function PedigreeNotes({ entry }: { entry: PedigreeEntry }) {
  const { look, isStored } = useCardHost();
  const [isOpen, setOpen] = useState(false);
  if (!isStored) return null;
  const { fill, ink } = look.colorsOf(entry.sex);
  return (
    // A touch beside the field must not reach the card, which closes or opens another screen.
    <Pressable accessible={false} role="group" style={styles.section}>
      <SwitchRow isOn={isOpen} label="Show notes" labelColor={ink} onColor={fill} onToggle={setOpen} />
      <Unfolded isOpen={isOpen}>
        <NoteList entry={entry} />
      </Unfolded>
    </Pressable>
  );
}

function NoteList({ entry }: { entry: PedigreeEntry }) {
  const { notes, note, setNote, isEditing, isSaving, edit, remove, saveNotes } = usePedigreeNotes(entry);
  const [menuOf, setMenuOf] = useState<string | null>(null);
  return (
    <>
      {notes.map((text, index) => (
        <View key={index} style={styles.note}>
          <View style={styles.bullet} />
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} numberOfLines={2} style={styles.text}>
            {text}
          </AppText>
          <MenuButton
            of={`note ${index + 1}`}
            color={palette.primary}
            size={26}
            style={styles.menu}
            onPress={() => setMenuOf(text)}
          />
        </View>
      ))}
      <View style={styles.entry}>
        <AppTextInput
          accessibilityLabel="Note"
          multiline
          style={styles.field}
          value={note}
          onChangeText={setNote}
        />
        <RadiusButton
          background={palette.primary}
          fontSize={17}
          fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD}
          height={45}
          isProgress={isSaving}
          progressText="Saving..."
          radius={7}
          style={styles.button}
          title={isEditing ? 'Edit Note' : 'Add Note'}
          onPress={saveNotes}
        />
      </View>
      <ActionMenuSheet
        rows={[
          { icon: 'pencil-alt', label: 'Edit', onPress: () => menuOf !== null && edit(menuOf) },
          { icon: 'trash-alt', label: 'Delete', onPress: () => menuOf !== null && void remove(menuOf) },
        ]}
        subject={menuOf ?? undefined}
        visible={menuOf !== null}
        onClose={() => setMenuOf(null)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 8, paddingTop: 8, borderTopWidth: 1, borderTopColor: '#e7e7e7', cursor: 'auto' },
  note: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  bullet: { width: 8, height: 8, borderRadius: 4, backgroundColor: palette.primary },
  text: { flex: 1, fontSize: 16, color: '#333333' },
  menu: { width: 60, height: 56, marginRight: -16 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 10 },
  field: { flex: 1, height: 70, borderColor: '#cbcbcb', userSelect: 'text' },
  button: { width: 110 },
});
