import { act, renderHook } from '@testing-library/react-native';

import { BreederService } from '#/api/breeders/BreederService';
import type { PedigreeTree } from '#/api/pedigrees/PedigreeTree';
import type { Pedigree } from '#/pedigree/tree/usePedigree';
import { fullTree } from '#/pedigree/tree/fullTree.fixture';
import { showAlert } from '#/platform/alert';
import { usePedigreeImport } from './usePedigreeImport';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));

const answer = (data: unknown, status = 200) => ({ status, ok: status === 200, data: data as never });
const read = jest.spyOn(BreederService, 'importPedigrees');
const store = jest.spyOn(BreederService, 'saveImportPedigrees');
const copy = jest.spyOn(BreederService, 'copyPedigrees');

function open(preview: PedigreeTree | null = null) {
  const pedigree = {
    tree: preview ?? fullTree(2),
    isPreview: preview !== null,
    setPreview: jest.fn(),
    getPedigrees: jest.fn(),
    reloadPedigree: jest.fn(),
  };
  const subject = { id: 5, isKit: false, isTab: false, title: 'Acorn' };
  const view = renderHook(() => usePedigreeImport({ subject, pedigree: pedigree as unknown as Pedigree }));
  const run = (work: (imports: typeof view.result.current) => unknown) =>
    act(async () => void work(view.result.current));
  return { pedigree, run, shown: () => view.result.current };
}

beforeEach(() => jest.clearAllMocks());

test('a link is checked, read and shown', async () => {
  const { run, shown, pedigree } = open();
  await run((imports) => imports.importLink());
  await run((imports) => imports.linkDialog.onSave());
  expect(shown().linkDialog.error).toBe('Url is required.');
  await run((imports) => imports.linkDialog.onChangeText('http://farm.org/p/1'));
  await run((imports) => imports.linkDialog.onSave());
  expect(shown().linkDialog).toMatchObject({ visible: true, error: 'The provided URL is invalid' });
  expect(read).not.toHaveBeenCalled();

  const found = fullTree(3);
  read.mockResolvedValue(answer(found));
  await run((imports) => imports.linkDialog.onChangeText('https://farm.org/p/1'));
  await run((imports) => imports.linkDialog.onSave());
  expect(read).toHaveBeenCalledWith({
    breeder_id: 5,
    import: null,
    url: 'https://farm.org/p/1',
    ocr: false,
    type: 'breeder',
  });
  expect(pedigree.setPreview.mock.calls[0][0]).toBe(found);
  expect(shown().linkDialog.visible).toBe(false);
});

test.each([[0], [[]], [{ message: 'Whoops!' }], [{ exception: 'E', message: 'No text' }], [{ line: 4 }]])(
  'the answer %j is no pedigree',
  async (data) => {
    read.mockResolvedValue(answer(data));
    const { run, pedigree } = open();
    await run((imports) => imports.linkDialog.onChangeText('https://farm.org'));
    await run((imports) => imports.linkDialog.onSave());
    expect(pedigree.setPreview).not.toHaveBeenCalled();
    expect(showAlert).toHaveBeenCalledWith(
      expect.objectContaining({
        title: 'Import failed',
        message: 'We could not read the image you uploaded',
      }),
    );
  },
);

test('an import that could not be saved can be saved again', async () => {
  const preview = fullTree(3);
  const { run, pedigree } = open(preview);
  store.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(answer({ status: true }));
  await run((imports) => imports.saveImport());
  expect(pedigree.setPreview).not.toHaveBeenCalled();
  await run((imports) => imports.saveImport());
  expect(store).toHaveBeenLastCalledWith({ breeder_id: 5, generations: preview });
  expect(pedigree.setPreview).toHaveBeenCalledWith(null);
  expect(pedigree.getPedigrees).toHaveBeenCalledTimes(1);
});

test('a copy needs a source and a line', async () => {
  copy.mockResolvedValue(answer({ status: true }));
  const { run, shown, pedigree } = open();
  await run((imports) => imports.copyData());
  await run(({ copy: copying }) => copying.setLine({ id: 1, name: 'Father' }));
  await run(({ copy: copying }) => copying.importData());
  expect(shown().copy).toMatchObject({ sourceError: 'From is required.', lineError: undefined });
  await run(({ copy: copying }) => copying.setSource({ id: 9, name: 'Ivy' }));
  await run(({ copy: copying }) => copying.importData());
  expect(copy).toHaveBeenCalledWith({ from: 9, line: 'father', to: 1, type: 'breeder' });
  expect(pedigree.reloadPedigree).toHaveBeenCalledTimes(1);
  expect(shown().copy.isOpen).toBe(false);
});
