import type { Breeder } from '#/api/breeders/Breeder';
import { PagedList, type ShownList } from '#/ui/lists/PagedList';
import { NoteCard } from './NoteCard';

type TaskNotesProps = {
  notes: NonNullable<Breeder['event_notes']>;
  loading: Omit<ShownList<unknown>, 'rows'>;
};

/** What was noted on a breeder's tasks; it is changed there. */
export function TaskNotes({ notes, loading }: TaskNotesProps) {
  return (
    <PagedList
      oneColumn
      empty="No notes created yet!"
      list={{ ...loading, rows: notes.map((note, id) => ({ ...note, id })) }}
      renderRow={({ name, date, notes: text }) => (
        <NoteCard isTitled text={text} title={date ? `${name} (${date})` : name} />
      )}
    />
  );
}
