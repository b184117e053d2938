import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';

import { BreederService } from '#/api/breeders/BreederService';
import type { PedigreeBody, PedigreeEntry, PedigreeTree } from '#/api/pedigrees/PedigreeTree';
import { UnsavedChanges } from '#/core/hooks/UnsavedChanges';
import { WindowEntries } from '#/core/hooks/useUnsavedChanges';
import { accepted, type Answer } from '#/core/requests/Answer';
import { fullTree } from '#/pedigree/tree/fullTree.fixture';
import { withEntry } from '#/pedigree/tree/withEntry';
import { showAlert } from '#/platform/alert';
import { useEntryEditor } from './useEntryEditor';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));

const father: PedigreeEntry = { id: 7, level: 'g2.f1', name: 'Finch', rabbit_breeders_id: 108 };
const start = withEntry(fullTree(3), father);
const save = jest.spyOn(BreederService, 'savePedigree');
const accept = (entry: PedigreeBody): Promise<Answer<PedigreeEntry>> =>
  Promise.resolve({ status: 200, ok: true, data: entry as PedigreeEntry });

function open(entry = father) {
  const typed = new UnsavedChanges();
  const view = renderHook(
    ({ tree }: { tree: PedigreeTree }) =>
      useEntryEditor({
        tree,
        pedigree: entry,
        onSave: (saved) => view.rerender({ tree: withEntry(tree, saved) }),
      }),
    {
      initialProps: { tree: start },
      wrapper: ({ children }: { children: ReactNode }) =>
        createElement(WindowEntries, { value: typed }, children),
    },
  );
  const editor = () => view.result.current;
  const run = (work: () => void) =>
    act(async () => {
      work();
      await new Promise((resolve) => setTimeout(resolve));
    });
  return { editor, run, typed };
}

beforeEach(() => {
  save.mockReset().mockImplementation(accept);
  // By itself, an entry comes without its place in the tree.
  jest.spyOn(BreederService, 'getPedigree').mockResolvedValue(accepted({ ...father, level: 'me' }));
});

test('what was typed waits at its entry, and is saved on the way to the next', async () => {
  const { editor, run } = open();
  await run(() => editor().change({ color: 'Opal' }));
  await run(() => editor().show('g3.m2'));
  expect(editor().draft).toMatchObject({ name: 'mm', color: '' });
  expect([editor().previous, editor().next]).toEqual(['mf', undefined]);
  await run(() => editor().show('g2.f1'));
  expect(editor().draft.color).toBe('Opal');
  expect(save).not.toHaveBeenCalled();

  await run(() => editor().leave(1));
  expect(save).toHaveBeenCalledWith(expect.objectContaining({ id: 7, color: 'Opal' }));
  expect(editor().item.entry.level).toBe('g2.m1');
  await run(() => editor().leave(-1));
  expect(editor().draft.color).toBe('Opal');
  expect(save).toHaveBeenCalledTimes(1);
});

test('closing asks for what was typed of one entry, also after another was saved', async () => {
  const { editor, run, typed } = open();
  await run(() => editor().change({ color: 'Opal' }));
  await run(() => editor().show('g3.m2'));
  await run(() => editor().change({ color: 'Lilac' }));
  await run(() => editor().save());
  expect(typed.exist()).toBe(true);
  await run(() => editor().show('g2.f1'));
  await run(() => editor().save());
  expect(typed.exist()).toBe(false);
});

test.each([0, 1] as const)('whoever goes to another entry during a save stays there (%p)', async (step) => {
  let answer = () => {};
  save.mockImplementation(async (entry) => {
    await new Promise<void>((resolve) => (answer = resolve));
    return accept(entry);
  });
  const { editor, run } = open();
  await run(() => editor().change({ color: 'Opal' }));
  await run(() => (step ? editor().leave(step) : editor().save()));
  await run(() => editor().show('g3.m2'));
  await run(() => editor().change({ color: 'Lilac' }));
  await run(() => answer());
  expect(editor().draft).toMatchObject({ level: 'g3.m2', color: 'Lilac' });
});

test('a refused entry stays in view with what was typed', async () => {
  save.mockResolvedValue({ status: 200, ok: true, data: { message: 'Not yours.' } as never });
  const { editor, run } = open();
  await run(() => editor().change({ name: 'Robin' }));
  await run(() => editor().leave(1));
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ message: 'Not yours.' }));
  expect(editor().draft).toMatchObject({ level: 'g2.f1', name: 'Robin' });
});

test('an ancestor stays one with its breeder until it is written by hand', async () => {
  const { editor, run } = open();
  const links = () => save.mock.calls.map(([entry]) => entry.rabbit_breeders_id);
  await run(() => editor().leave(1));
  await run(() => editor().leave(-1));
  expect(editor().draft.rabbit_breeders_id).toBe(108);
  await run(() => editor().setImporting(true));
  await run(() => editor().change({ rabbit_breeders_id: 109 }));
  await run(() => editor().save());
  await run(() => editor().setImporting(false));
  await run(() => editor().change({ name: 'Robin' }));
  await run(() => editor().save());
  expect(links()).toEqual([109, null]);
});

test('a breeder that was picked by mistake is taken back with "None", but not what was typed before', async () => {
  const { editor, run } = open();
  await run(() => editor().change({ color: 'Opal', A2: 'a' }));
  await run(() => editor().setImporting(true));
  await run(() => editor().pick({ id: 5, name: 'Bella', tattoo: 'B1', sex: 'doe', color: 'Blue' }));
  expect(editor().draft).toMatchObject({ name: 'Bella', sex: 'doe', rabbit_breeders_id: 5 });
  await run(() => editor().pick(null));
  // Another device has found out more about the genes.
  jest
    .spyOn(BreederService, 'getPedigree')
    .mockResolvedValue(accepted({ ...father, genotype: ['', '', 'B', 'b'] }));
  await run(() => editor().save());
  const [sent] = save.mock.lastCall ?? [];
  expect(sent).toMatchObject({ name: 'Finch', custom_id: '', sex: 'buck', color: 'Opal' });
  expect(sent?.rabbit_breeders_id).toBeNull();
  expect(sent?.genotype?.slice(0, 4)).toEqual(['_', 'a', 'B', 'b']);
});
