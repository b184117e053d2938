import { useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { BreederService } from '#/api/breeders/BreederService';
import type { NoteEntry } from '#/api/breeders/NoteEntry';
import { saveBreeder } from '#/api/breeders/saveBreeder';
import type { Litter } from '#/api/litters/Litter';
import { litterName } from '#/api/litters/litterName';
import { saveLitter } from '#/api/litters/saveLitter';
import type { Id } from '#/api/records';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { HeaderTab } from '#/ui/headers/HeaderTab';
import { breederWithNote, hasNote, litterWithNote, type NoteChange } from './noteBodies';
import { NoteList } from './NoteList';
import { TaskNotes } from './TaskNotes';

const breederSource: RecordSource<Id, Breeder> = {
  ask: (id) => BreederService.getBreeder(id),
  recordOf: (breeder) => (breeder.id ? breeder : null),
};

const litterSource: RecordSource<Id, Litter[]> = {
  ask: (id) =>
    BreederService.getLittersByBreeder(id, { order: 'born|asc', all: 0, archived: 0, butchered: 0 }),
};

/** The notes of a breeder, of its litters and of its tasks. */
export function BreederNotes({ id, afterSave }: { id: Id; afterSave?: () => unknown }) {
  const [shown, show] = useState('Breeder Notes');
  const { record: breeder, ...loading } = useCachedRecord(breederSource, id);
  const { record: litters, ...littersLoading } = useCachedRecord(litterSource, id);

  const litterOf = (note: NoteEntry) => litters?.find((one) => hasNote(one, note));

  async function sendLitterNote(change: NoteChange) {
    const litter = change.note && litterOf(change.note);
    if (!litter) throw new Error('The note belongs to no litter.');
    return saveLitter(litter.id, (newest) => litterWithNote(newest, change));
  }

  const tabs = [
    {
      title: 'Breeder Notes',
      screen: (
        <NoteList
          canAdd={breeder !== null}
          loading={loading}
          notes={breeder?.new_notes ?? []}
          question="delete this note?"
          subject={breeder?.name}
          send={(change) => saveBreeder(id, (newest) => breederWithNote(newest, change))}
          onSaved={(saved) => {
            loading.change((before) => ({ ...before, ...saved }));
            afterSave?.();
          }}
        />
      ),
    },
    {
      title: 'Litter Notes',
      screen: (
        <NoteList
          loading={littersLoading}
          notes={(litters ?? []).flatMap(({ new_notes }) => new_notes ?? [])}
          question="delete this note?"
          send={sendLitterNote}
          subject={(note) => {
            const litter = litterOf(note);
            return litter && litterName(litter);
          }}
          onSaved={(saved) => {
            littersLoading.change((before) => before.map((one) => (one.id === saved?.id ? saved : one)));
            littersLoading.reload();
            afterSave?.();
          }}
        />
      ),
    },
    { title: 'Task Notes', screen: <TaskNotes loading={loading} notes={breeder?.event_notes ?? []} /> },
  ];
  return (
    <HeaderTab
      tabs={tabs.map((tab) => ({
        ...tab,
        isSelected: tab.title === shown,
        onPress: () => show(tab.title),
      }))}
    />
  );
}
