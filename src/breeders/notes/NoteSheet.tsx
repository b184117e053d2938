import { useState } from 'react';

import type { NoteEntry } from '#/api/breeders/NoteEntry';
import { AppAlert } from '#/core/alerts';
import { useSave } from '#/core/hooks/useSave';
import type { Answer } from '#/core/requests/Answer';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import { FormSheet } from '#/ui/sheets/FormSheet';
import type { NoteChange } from './noteBodies';

type NoteFormProps<Saved> = {
  /** The name of the breeder or litter that the note is about. */
  subject?: string | null;
  notes: readonly NoteEntry[];
  send: (change: NoteChange) => Promise<Answer<Saved>>;
  onSaved: (saved: Saved | null) => void;
  onClose: () => void;
};

type NoteSheetProps<Saved> = NoteFormProps<Saved> & { edited: NoteEntry | 'new' | null };

/** The sheet in which a note is written. */
export function NoteSheet<Saved>({ edited, onClose, ...form }: NoteSheetProps<Saved>) {
  return (
    <FormSheet
      backCloses={false}
      backdropCloses={false}
      draw={(note, close) => <NoteForm {...form} note={note === 'new' ? null : note} onClose={close} />}
      height={0.7}
      open={edited}
      onClose={onClose}
    />
  );
}

function NoteForm<Saved>({
  note,
  subject,
  notes,
  send,
  onSaved,
  onClose,
}: NoteFormProps<Saved> & { note: NoteEntry | null }) {
  const [text, setText] = useState(note?.value ?? '');
  const [known] = useState(notes);
  const { save, isSaving } = useSave({
    request: () => send({ note, text, known }),
    after(saved) {
      onSaved(saved);
      onClose();
      AppAlert.show('Success', 'Note saved successfully.');
    },
  });
  return (
    <FormFrame
      as="sheet"
      closing="Cancel"
      save={{ isSaving, progressText: note ? 'Updating...' : 'Adding...', onPress: () => void save() }}
      subject={subject}
      title={note ? 'Edit Note' : 'Create Note'}
      onClose={onClose}
    >
      <AppTextInput autoFocus multiline placeholder="Descriptions" value={text} onChangeText={setText} />
    </FormFrame>
  );
}
