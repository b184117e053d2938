import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { BreederService } from '#/api/breeders/BreederService';
import { notesOf } from '#/api/pedigrees/entryNotes';
import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import { AppAlert } from '#/core/alerts';
import { accepted } from '#/core/requests/Answer';
import { type CardActions, CardHost } from '#/pedigree/card/CardHost';
import { cardLook } from '#/pedigree/card/cardLook';
import { usePedigreeNotes } from './usePedigreeNotes';

const notes = ['Calm', 'Eats "all" hay', 'Shy'];

function open(entry: PedigreeEntry, answer: { status: number; data: object | null }) {
  const log: string[] = [];
  jest.spyOn(AppAlert, 'show').mockImplementation((title, text) => void log.push(`${title}: ${text}`));
  const send = jest
    .spyOn(BreederService, 'savePedigree')
    .mockResolvedValue({ ok: answer.status < 300, ...answer } as never);
  jest.spyOn(BreederService, 'getPedigree').mockResolvedValue(accepted(entry));
  const actions = {
    current: {
      changeEntry: (changed) => void log.push(`shows ${changed.notes}`),
      getPedigrees: () => void log.push('asks again'),
    } as CardActions,
  };
  const host = {
    look: cardLook({}),
    isUpright: true,
    isTab: false,
    hasSubjectMenu: true,
    isStored: true,
    actions,
  };
  const wrapper = ({ children }: { children: ReactNode }) => <CardHost value={host}>{children}</CardHost>;
  const view = renderHook((shown: PedigreeEntry) => usePedigreeNotes(shown), {
    wrapper,
    initialProps: entry,
  });
  const run = (step: (form: ReturnType<typeof usePedigreeNotes>) => unknown) =>
    act(async () => void (await step(view.result.current)));
  return { log, send, run, form: () => view.result.current, show: view.rerender };
}

const entry = (list: string[] | null): PedigreeEntry => ({
  id: 4,
  level: 'g2.f1',
  name: 'Sire',
  notes: list && JSON.stringify(list),
});

afterEach(() => jest.restoreAllMocks());

test.each<[string, string[] | null, string | null, string[]]>([
  ['created', null, null, ['x']],
  ['created', notes, null, [...notes, 'x']],
  ['updated', notes, 'Eats "all" hay', ['Calm', 'x', 'Shy']],
])('a note is %s in %j', async (action, before, edited, after) => {
  const { log, send, run, form } = open(entry(before), { status: 200, data: { id: 4 } });
  if (edited !== null) await run((now) => now.edit(edited));
  await run((now) => now.setNote('x'));
  await run((now) => now.saveNotes());
  expect(send).toHaveBeenCalledWith({
    ...entry(after),
    new_notes: after.map((value) => ({ value })),
  });
  expect(log).toEqual([`shows ${JSON.stringify(after)}`, `success: Pedigree notes ${action} successfully.`]);
  expect(form().note).toBe('');
});

test('a note stays the one that is changed when another device has deleted the one before it', async () => {
  const { send, run, show } = open(entry(notes), { status: 200, data: { id: 4 } });
  await run((now) => now.edit('Eats "all" hay'));
  const newest = entry(notes.slice(1));
  jest.spyOn(BreederService, 'getPedigree').mockResolvedValue(accepted(newest));
  show(newest);
  await run((now) => now.setNote('Eats little'));
  await run((now) => now.saveNotes());
  expect(send).toHaveBeenCalledWith(expect.objectContaining({ notes: '["Eats little","Shy"]' }));
});

test('a deletion drops the note being changed, but not a new one that is half written', async () => {
  const { log, run, form } = open(entry(notes), { status: 200, data: { id: 4 } });
  await run((now) => now.setNote('half'));
  await run((now) => now.remove('Calm'));
  expect(log[0]).toBe(`shows ${JSON.stringify(notes.slice(1))}`);
  expect(form().note).toBe('half');
  await run((now) => now.edit('Shy'));
  await run((now) => now.remove('Calm'));
  expect(form()).toMatchObject({ note: '', isEditing: false });
});

test.each([
  [
    { status: 200, data: { message: 'No right' } },
    ['Failed: Something wrong From Api \n No right', 'asks again'],
  ],
  [{ status: 200, data: {} }, ['Failed: Recored Failed to Update.']],
  [{ status: 500, data: null }, []],
])('a note that the server refuses with %j stays in its field', async (answer, told) => {
  const { log, run, form } = open(entry(notes), answer);
  await run((now) => now.setNote('x'));
  await run((now) => now.saveNotes());
  expect(log).toEqual(told);
  expect(form().note).toBe('x');
});

test('an empty note is not sent', async () => {
  const { log, send, run } = open(entry(null), { status: 200, data: { id: 4 } });
  await run((now) => now.saveNotes());
  expect(log).toEqual(['Required Field: Notes field is required.']);
  expect(send).not.toHaveBeenCalled();
});

test('notes that are no list are kept as one note', () => {
  expect(notesOf({ notes: 'Bought at the fair' })).toEqual(['Bought at the fair']);
  expect(notesOf({ notes: '' })).toEqual([]);
});
