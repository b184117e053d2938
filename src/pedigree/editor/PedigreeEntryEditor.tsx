import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { noBreeder } from '#/api/breeders/breederChoices';
import type { PedigreeEntry, PedigreeTree } from '#/api/pedigrees/PedigreeTree';
import { useUnsavedChanges } from '#/core/hooks/useUnsavedChanges';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { FormFrame } from '#/ui/forms/FormFrame';
import { PhotoButton } from '#/ui/photos/PhotoButton';
import { UploadingOverlay } from '#/ui/photos/UploadingOverlay';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { SheetHeader } from '#/ui/sheets/SheetHeader';
import { EntryFields } from './EntryFields';
import { FillingModes } from './FillingModes';
import { PedigreeBreederPicker } from './PedigreeBreederPicker';
import { useEntryEditor } from './useEntryEditor';
import { WalkBar } from './WalkBar';

export type PedigreeEntryEditorProps = {
  /** The tree as it is shown; the walk goes through it. */
  tree: PedigreeTree;
  /** The entry that was pressed. */
  pedigree: PedigreeEntry;
  /** The server has accepted this entry, which says its place in the tree by its `level`. */
  onSave: (saved: PedigreeEntry) => void;
  /** Closes the sheet. The host then opens the breeder or litter of the entry whose link was followed. */
  onClose: (linked?: PedigreeEntry) => void;
};

/** What a sheet holds to change the entries of a pedigree, one after the other. */
export function PedigreeEntryEditor({ onClose, ...pedigree }: PedigreeEntryEditorProps) {
  const editor = useEntryEditor(pedigree);
  const entries = useUnsavedChanges();
  const [sheet, setSheet] = useState<'levels' | 'breeders' | null>(null);
  const closeSheet = () => setSheet(null);
  const { draft, item, change, isSaving } = editor;
  const { entry } = item;
  const color = draft.sex === 'buck' ? palette.buckBright : palette.doeBright;
  const isUnlinked = entry.rabbit_breeders_id && !draft.rabbit_breeders_id;
  const link = entry.rabbit_breeders_id
    ? 'View As a Breeder'
    : entry.kit?.litter_id
      ? 'View As A Litter'
      : undefined;

  return (
    <View style={styles.editor}>
      <SheetHeader
        left={{ text: isSaving ? 'Saving...' : 'Save', isDisabled: isSaving, onPress: editor.save }}
        right={{
          text: 'Close',
          icon: 'times',
          // Whoever gives up the entry in sight may take the others for saved.
          onPress: () => (editor.isMoreUnsaved ? entries.leave(() => onClose()) : onClose()),
        }}
        title="Edit Entry"
      />
      {/* Each entry has its own fields, and is read from its start. */}
      <FormFrame key={entry.level} as="sheet">
        <PickerButton
          removeTopSpace
          title="Selected Breeder Level"
          titleColor={color}
          value={item.title}
          onPress={() => setSheet('levels')}
        />
        <PhotoButton
          badge={{ icon: draft.sex === 'buck' ? 'mars' : 'venus', color }}
          image={draft.photo ?? draft.image}
          isDisabled={isSaving}
          style={styles.photo}
          onPick={(photo) => change({ photo })}
        />
        {link && (
          <TouchArea role="link" style={styles.link} onPress={() => entries.leave(() => onClose(entry))}>
            <AppText style={[styles.linkText, { color }]}>{link}</AppText>
          </TouchArea>
        )}
        {!editor.isSubject && (
          <FillingModes isImporting={editor.isImporting} onChange={editor.setImporting} />
        )}
        {editor.isImporting ? (
          <PickerButton
            title="Breeder"
            titleColor={color}
            value={isUnlinked ? noBreeder.name : (draft.name ?? '')}
            onPress={() => setSheet('breeders')}
          />
        ) : (
          <EntryFields change={change} color={color} draft={draft} />
        )}
      </FormFrame>
      <WalkBar editor={editor} />

      <BottomSheet
        height={0.9}
        right={{ text: 'Cancel', onPress: closeSheet }}
        title="Select Breeder Level"
        visible={sheet !== null}
        onClose={closeSheet}
      >
        {sheet === 'levels' ? (
          <PickerPanel
            as="sheet"
            isChosen={({ entry: { level } }) => level === entry.level}
            label={({ title }) => title}
            rows={editor.items}
            search={false}
            onPick={({ entry: { level } }) => {
              editor.show(level);
              closeSheet();
            }}
          />
        ) : (
          <PedigreeBreederPicker
            isDoe={draft.sex === 'doe'}
            selectedId={draft.rabbit_breeders_id}
            onCloseModel={closeSheet}
            onSelect={editor.pick}
          />
        )}
      </BottomSheet>
      <UploadingOverlay visible={editor.isUploading} />
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { flex: 1, backgroundColor: palette.white },
  photo: { alignSelf: 'center', marginTop: 16 },
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: 12 },
  linkText: { fontSize: 15, textDecorationLine: 'underline' },
});
