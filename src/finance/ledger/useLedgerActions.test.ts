import { act, renderHook } from '@testing-library/react-native';

import { getLedgers } from '#/api/LocalCache';
import type { LedgerEntry } from '#/api/finance/LedgerEntry';
import { LedgerService } from '#/api/finance/LedgerService';
import { AppEventBus } from '#/core/events';
import { showAlert } from '#/platform/alert';
import { useLedgerActions } from './useLedgerActions';
import { useLedgerList } from './useLedgerList';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));

const [hay, pellets] = ['Hay', 'Pellets'].map((name, id) => ({ id, name }) as LedgerEntry) as [
  LedgerEntry,
  LedgerEntry,
];
const ok = <T>(data: T) => ({ status: 200, ok: true, data });
const list = jest.spyOn(LedgerService, 'getLedgers');
const remove = jest.spyOn(LedgerService, 'deleteLedger');
const archive = jest.spyOn(LedgerService, 'archiveLedger');

let entries: LedgerEntry[];
beforeEach(() => {
  jest.clearAllMocks();
  entries = [hay, pellets];
  list.mockImplementation(async () =>
    ok({ ledger: { data: entries, current_page: 1, last_page: 1 }, total: entries.length }),
  );
  archive.mockResolvedValue(ok({ status: true }));
});

async function open() {
  const { result } = renderHook(() => {
    const ledger = useLedgerList(null);
    return { ledger, actions: useLedgerActions(ledger) };
  });
  await act(async () => {});
  return {
    now: () => result.current,
    names: () => result.current.ledger.list.rows.map(({ name }) => name),
  };
}

test('an entry that the server keeps stays; one that it deletes leaves list, total and copy', async () => {
  const { now, names } = await open();
  remove.mockResolvedValueOnce(ok({ status: 0 }));
  act(() => now().actions.askToDelete(hay));
  await act(async () => now().actions.leaving.onYesPress());
  expect(showAlert).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'Failed to delete ledger records.' }),
  );
  expect(names()).toEqual(['Hay', 'Pellets']);

  remove.mockImplementationOnce(async () => {
    entries = [pellets];
    return ok({ status: 1 });
  });
  act(() => now().actions.askToDelete(hay));
  await act(async () => now().actions.leaving.onYesPress());
  expect(names()).toEqual(['Pellets']);
  expect(now().ledger.list.data?.total).toBe(1);
  expect((await getLedgers('AllAllDate (desc)'))?.ledgers).toEqual([pellets]);
});

test('whoever swipes to archive does not delete by saying yes', async () => {
  const { now } = await open();
  act(() => now().actions.askToArchive(hay));
  await act(async () => now().actions.leaving.onYesPress());
  expect(archive).toHaveBeenLastCalledWith(hay.id);
  expect(remove).not.toHaveBeenCalled();

  act(() => now().actions.askToDelete(pellets));
  await act(async () => now().actions.leaving.onOtherActionPress());
  expect(archive).toHaveBeenLastCalledWith(pellets.id);
  expect(remove).not.toHaveBeenCalled();

  act(() => now().actions.askToRestore(hay));
  await act(async () => now().actions.restoring.onDelete());
  expect(archive).toHaveBeenLastCalledWith(hay.id, true);
});

test('saved settings show the whole ledger again, by one request', async () => {
  const { now } = await open();
  await act(async () => now().ledger.show({ type: 'Income', search: 'hay', sorting: 'Name' }));
  expect(now().ledger.isWhole).toBe(false);
  for (const type of ['All', 'All'] as const) {
    list.mockClear();
    await act(async () => AppEventBus.publish('LedgersEvents', { type }));
    expect(list).toHaveBeenCalledTimes(1);
    expect(list).toHaveBeenCalledWith(expect.objectContaining({ searchQuery: '', order: 'date|desc' }));
    expect(now().ledger.isWhole).toBe(true);
  }
});
