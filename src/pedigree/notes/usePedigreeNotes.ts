import { useRef, useState } from 'react';

import { notesOf, withNotes } from '#/api/pedigrees/entryNotes';
import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import { savePedigreeEntry } from '#/api/pedigrees/savePedigreeEntry';
import { AppAlert } from '#/core/alerts';
import { useSave } from '#/core/hooks/useSave';
import { useUnsaved } from '#/core/hooks/useUnsaved';
import { applyEdit } from '#/core/records/applyEdit';
import { alertRefusal } from '#/core/requests/refusal';
import { useCardHost } from '#/pedigree/card/CardHost';

type Change = { notes: string[] } & ({ action: 'created' | 'updated'; note: string } | { action: 'deleted' });

/** The notes of an entry and the one being written, which stays in its field until the server has it. */
export function usePedigreeNotes(entry: PedigreeEntry) {
  const { actions } = useCardHost();
  const notes = notesOf(entry);
  const [note, setNote] = useState('');
  /** The note that the field changes; none for a new one. Its place may change with any answer of the server. */
  const [edited, setEdited] = useState<string | null>(null);
  const latest = useRef(note);
  latest.current = note;
  useUnsaved(note.trim() !== '' && note !== edited);

  function clear() {
    setNote('');
    setEdited(null);
  }

  const { save, isSaving } = useSave<Change, PedigreeEntry & { message?: string }>({
    request: (change) =>
      savePedigreeEntry(entry, (newest) => {
        const edit = { from: { notes }, to: { notes: change.notes } };
        return withNotes(newest, applyEdit({ notes: notesOf(newest) }, edit).notes);
      }),
    isAccepted: (saved) => !saved?.message && Boolean(saved?.id ?? saved?.notes),
    onRefused(answer) {
      const message = answer.data?.message;
      if (!message) return alertRefusal(answer, 'Recored Failed to Update.');
      AppAlert.show('Failed', `Something wrong From Api \n ${message}`);
      actions.current.getPedigrees();
    },
    after(saved, change) {
      const list = saved?.notes ? notesOf(saved) : change.notes;
      actions.current.changeEntry(withNotes(entry, list));
      if (change.action === 'deleted') {
        // A new note that is only half written outlives the deletion of another one.
        if (edited !== null) clear();
      } else if (latest.current === change.note) clear();
      // Who has typed on meanwhile goes on with the same note.
      else if (latest.current.startsWith(change.note) && list.includes(change.note)) setEdited(change.note);
      AppAlert.show('success', `Pedigree notes ${change.action} successfully.`);
    },
  });

  return {
    notes,
    note,
    setNote,
    isEditing: edited !== null && note !== '',
    isSaving,
    edit(text: string) {
      setEdited(text);
      setNote(text);
    },
    remove: (text: string) => save({ action: 'deleted', notes: replaced(notes, text) }),
    saveNotes() {
      if (!note.trim()) AppAlert.show('Required Field', 'Notes field is required.');
      else if (edited === null) void save({ action: 'created', note, notes: [...notes, note] });
      else void save({ action: 'updated', note, notes: replaced(notes, edited, note) });
    },
  };
}

/** The notes with another text, or none, in place of this one. One that somebody has deleted is written again. */
function replaced(notes: readonly string[], old: string, ...text: string[]) {
  const place = notes.indexOf(old);
  return place < 0 ? [...notes, ...text] : [...notes.slice(0, place), ...text, ...notes.slice(place + 1)];
}
