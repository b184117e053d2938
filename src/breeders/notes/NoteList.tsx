import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { NoteEntry } from '#/api/breeders/NoteEntry';
import { AppAlert } from '#/core/alerts';
import { userDate } from '#/core/dates/userDate';
import type { Answer } from '#/core/requests/Answer';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { dayOf } from '#/ui/dates/dayOf';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';
import { PagedList, type ShownList } from '#/ui/lists/PagedList';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import type { NoteChange } from './noteBodies';
import { NoteCard } from './NoteCard';
import { NoteSheet } from './NoteSheet';

type NoteListProps<Saved> = {
  notes: readonly NoteEntry[];
  loading?: Omit<ShownList<unknown>, 'rows'>;
  canAdd?: boolean;
  /** The name of the breeder or litter that the notes are about. Where each may have another one, its card says it. */
  subject?: string | ((note: NoteEntry) => string | undefined);
  /** What the user is asked before a note goes. */
  question?: string;
  send: (change: NoteChange) => Promise<Answer<Saved>>;
  /** Gets the saved record, and shows its notes. */
  onSaved: (saved: Saved | null) => void;
};

/** Notes that are read, written, changed and deleted. Each change is saved at once. */
export function NoteList<Saved>({
  notes,
  loading = { isLoading: false },
  canAdd = false,
  subject,
  question,
  send,
  onSaved,
}: NoteListProps<Saved>) {
  const [menuOf, setMenuOf] = useState<NoteEntry | null>(null);
  /** The note in the editor, or "new". */
  const [edited, edit] = useState<NoteEntry | 'new' | null>(null);
  const removal = useConfirmedAction<NoteEntry, Saved>({
    run: (note) => send({ note, text: null }),
    onDone: (_, { data }) => {
      onSaved(data);
      AppAlert.show('Success', 'Note deleted successfully.');
    },
  });

  const subjectOf = (note: NoteEntry | null) =>
    typeof subject === 'function' ? note && subject(note) : subject;
  const titleOf = (note: NoteEntry) =>
    [typeof subject === 'function' && subject(note), userDate(dayOf(note.date))].filter(Boolean).join(', ');

  return (
    <View style={styles.space}>
      <PagedList
        oneColumn
        empty="No notes created yet!"
        emptyInfo={canAdd}
        list={{ ...loading, rows: notes.map((note, index) => ({ id: note.id ?? `new ${index}`, note })) }}
        renderRow={({ note }) => (
          <NoteCard text={note.value} title={titleOf(note)} onMenuPress={() => setMenuOf(note)} />
        )}
      />
      {canAdd && <QuickActionButton onPress={() => edit('new')} />}

      <ActionMenuSheet
        backCloses={false}
        rows={[
          { icon: 'pencil-alt', label: 'Edit', onPress: () => edit(menuOf) },
          { icon: 'trash-alt', label: 'Delete', onPress: () => menuOf && removal.ask(menuOf) },
        ]}
        subject={subjectOf(menuOf)}
        visible={menuOf !== null}
        onClose={() => setMenuOf(null)}
      />
      <NoteSheet
        edited={edited}
        notes={notes}
        send={send}
        subject={subjectOf(edited === 'new' ? null : edited)}
        onClose={() => edit(null)}
        onSaved={onSaved}
      />
      <DeleteConfirmationModal {...removal.deletion} message={question} subject={subjectOf(removal.target)} />
    </View>
  );
}

const styles = StyleSheet.create({ space: { flex: 1 } });
