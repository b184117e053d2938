import type { Breeder } from '#/api/breeders/Breeder';
import type { NoteBody, NoteEntry } from '#/api/breeders/NoteEntry';
import type { Litter } from '#/api/litters/Litter';
import { breederWithNote, litterWithNote, type NoteChange } from './noteBodies';

const [calm, hay, again]: NoteEntry[] = [
  { id: 1, value: 'Calm', date: '12/01/2026' },
  { id: 2, value: 'Eats "all" hay', date: '12/02/2026' },
  { id: 3, value: 'Calm', date: '12/03/2026' },
];
const notes = [calm, hay, again] as NoteEntry[];
const today = { iso: '2026-03-04' };

beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 2, 4, 23, 30) }));

test.each<[string, NoteChange, NoteBody[], string[]]>([
  [
    'added',
    { note: null, text: ' Shy\n' },
    [...notes, { value: ' Shy\n', date: today }],
    ['Calm', 'Eats "all" hay', 'Calm', 'Shy'],
  ],
  [
    'changed',
    { note: { ...hay, value: 'an older copy' } as NoteEntry, text: 'Eats little' },
    [calm, { ...hay, value: 'Eats little' }, again] as NoteEntry[],
    ['Calm', 'Eats little', 'Calm'],
  ],
  [
    'deleted beside one of the same text',
    { note: again as NoteEntry, text: null },
    [calm, hay] as NoteEntry[],
    ['Calm', 'Eats "all" hay'],
  ],
  [
    'changed here while it was deleted elsewhere',
    { note: { id: 9, value: 'Gone' }, text: 'Kept' },
    [...notes, { value: 'Kept', date: today }],
    ['Calm', 'Eats "all" hay', 'Calm', 'Kept'],
  ],
  [
    'sent again after its answer was lost',
    { note: null, text: 'Calm\n', known: [calm, hay] as NoteEntry[] },
    [calm, hay, { ...again, value: 'Calm\n' }] as NoteEntry[],
    ['Calm', 'Eats "all" hay', 'Calm'],
  ],
])('a note is %s', (_, change, left, texts) => {
  const litter = { id: 7, given_id: 'L7', new_notes: notes } as Litter;
  expect(litterWithNote(litter, change)).toEqual({
    ...litter,
    new_notes: left,
    notes: JSON.stringify(texts),
    is_notes_update: 1,
  });

  const breeder = { id: 4, name: 'Acorn', weight: [147], new_notes: notes } as Breeder;
  expect(breederWithNote(breeder, change)).toEqual({
    ...breeder,
    new_notes: { value: change.text ?? '', date: today },
    notes: JSON.stringify(texts),
    update_weight_format: true,
  });
});
