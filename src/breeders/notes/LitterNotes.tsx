import { useState } from 'react';

import type { Litter } from '#/api/litters/Litter';
import { litterName } from '#/api/litters/litterName';
import { saveLitter } from '#/api/litters/saveLitter';
import { litterWithNote } from './noteBodies';
import { NoteList } from './NoteList';

/** The notes of the litter that is looked at. */
export function LitterNotes({ litter, afterSave }: { litter: Litter; afterSave?: () => unknown }) {
  // What was saved here counts until the owner has a newer litter.
  const [saved, setSaved] = useState<{ over: Litter; notes: Litter['new_notes'] } | null>(null);
  const notes = (saved?.over === litter ? saved.notes : litter.new_notes) ?? [];
  return (
    <NoteList
      canAdd
      notes={notes}
      subject={litterName(litter)}
      send={(change) => saveLitter(litter.id, (newest) => litterWithNote(newest, change))}
      onSaved={(record) => {
        setSaved({ over: litter, notes: record?.new_notes });
        afterSave?.();
      }}
    />
  );
}
