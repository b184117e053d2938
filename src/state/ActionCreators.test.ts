/*
 * Runs action creators against the real store and compares the state that comes out. Alerts, crash
 * reports and HTTP are mocked, while the reducers and the offline queue do their own work. The
 * store is shared by all tests here and is not reset between them, so records of one case can
 * still be there in the next.
 */
import type { LedgerEntryBody } from '#/api/finance/LedgerEntry';
import type { Task } from '#/api/tasks/Task';
import { getQueueHistory } from '#/offline/queueHistory';
import { platformFetch } from '#/platform/http';
import type { Dispatch } from '#/state/Action';
import { ActionCreators } from './ActionCreators';
import { ActionTypes } from './ActionTypes';
import { store } from './store';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn(), setCrashUser: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const headers = { 'content-type': 'application/json' };
type Creator = (dispatch: Dispatch) => Promise<unknown>;

/** Runs a creator with this answer of the server. */
async function run(creator: Creator, body: unknown, status = 200) {
  // A Response body can be read just once, so each request gets a new one, all with the same
  // content.
  jest
    .mocked(platformFetch)
    .mockImplementation(async () => new Response(JSON.stringify(body), { status, headers }));
  await store.dispatch(creator);
}

const ids = (rows: { id?: unknown }[]) => rows.map(({ id }) => id);
/**
 * last_page is 2 for each page, whatever its number; the ledger test finds it again as
 * totalPageCount.
 */
const page = (data: object[], current_page: number) => ({ data, current_page, last_page: 2 });

test('the ledger keeps its pages, and its total follows a deleted entry', async () => {
  const { ledgersFetch, addNewLedger, deleteLedger } = ActionCreators;
  const ledgers = () => store.getState().ledgerData;
  const feed = { id: 1, debit: 0, amount: '12.50' };
  await run(ledgersFetch({ page: 1 }), { ledger: page([feed], 1), total: 30 });
  await run(ledgersFetch({ page: 2 }), { ledger: page([{ id: 2, debit: 1, amount: 5 }], 2), total: 30 });
  // No callbacks are given here, so the creator has to do without them.
  await run(addNewLedger({} as LedgerEntryBody), { id: 3 });
  expect(ledgers()).toMatchObject({ totalPageCount: 2, total: 30, isSaving: false });
  expect(ids(ledgers().ledgers)).toEqual([1, 2, 3]);

  const events: string[] = [];
  const callbacks = {
    onSuccess: () => events.push('success'),
    onClose: () => events.push('close'),
    onCloseConfirmationDialog: () => events.push('done'),
  };
  // The refusal calls just onCloseConfirmationDialog, hence the single 'done' at the start of the
  // events; the message inside errors becomes the error of the slice.
  await run(addNewLedger({} as LedgerEntryBody, callbacks), { errors: { name: ['No name'] } }, 422);
  expect(ledgers()).toMatchObject({ error: 'No name', isSaving: false });
  // Entry 1 has debit 0, so its removal adds 12.50: 30 becomes 42.50. Entry 2 has debit 1, so its
  // 5 is taken off, which leaves 37.50, now as text with two decimals.
  await run(deleteLedger(1, callbacks), { status: 1 });
  await run(deleteLedger(2, callbacks), { status: 1 });
  expect(ledgers()).toMatchObject({ ledgers: [{ id: 3 }], total: '37.50' });
  expect(events).toEqual(['done', 'success', 'close', 'done', 'success', 'close', 'done']);
});

test.each([
  ['breederNotesData', 'breederNotes', 'BREEDER_NOTE'],
  ['breederCategoriesData', 'breederCategories', 'BREEDER_CATEGORY'],
  ['ledgerCategoriesData', 'ledgerCategories', 'LEDGER_CATEGORY'],
] as const)('%s follows the changes of single records', (slice, list, one) => {
  // Builds the plural in the type's name: BREEDER_CATEGORY becomes
  // FETCH_BREEDER_CATEGORIES_SUCCESS, while BREEDER_NOTE just gets its S.
  const fetch = `FETCH_${one.replace(/Y$/, 'IE')}S_SUCCESS` as keyof typeof ActionTypes;
  store.dispatch({ type: ActionTypes[fetch], payload: [{ id: 1 }, { id: 2 }] });
  store.dispatch({ type: ActionTypes[`ADD_NEW_${one}_SUCCESS`], payload: { id: 3 } });
  // The start of an update needs no payload; it raises isSaving, which is down again at the end.
  store.dispatch({ type: ActionTypes[`UPDATE_${one}`] });
  expect(store.getState()[slice].isSaving).toBe(true);
  store.dispatch({ type: ActionTypes[`UPDATE_${one}_SUCCESS`], payload: { id: 2, name: 'New' } });
  // The payload of a deletion is the bare id, not a record.
  store.dispatch({ type: ActionTypes[`DELETE_${one}_SUCCESS`], payload: 1 });
  const rows = [{ id: 2, name: 'New' }, { id: 3 }];
  expect(store.getState()[slice]).toMatchObject({ [list]: rows, isSaving: false });
});

const { breederFetchWithoutLoad, breederLedgersFetch, breedersFetch, fecth_schedule_tasks } = ActionCreators;
const { done_schedule_task, fetchTaskBreeders, kitsFetch } = ActionCreators;
const tasks = [{ id: 5, closed: 0 }];

// The order of the cases matters: the task with id 5 has to be in the store from 'schedule tasks'
// before done_schedule_task can turn its closed from 0 to 1.
test.each<[string, Creator, unknown, object]>([
  ['kits', kitsFetch(3), [{ id: 4 }], { litterProfileData: { kits: [{ id: 4 }], isLoading: false } }],
  [
    'an answer without breeders',
    breedersFetch({}),
    { message: 'No permission' },
    { breederData: { isLoading: false, error: 'No permission' } },
  ],
  [
    'a breeder',
    breederFetchWithoutLoad(1),
    { id: 1, name: 'Bella' },
    { breederProfileData: { title: 'Bella' } },
  ],
  [
    "a breeder's ledger",
    breederLedgersFetch({}),
    { ledger: page([{ id: 7 }], 1), total: 3 },
    { breederLedgerData: { breederLedgers: [{ id: 7 }], total: 3 } },
  ],
  ['schedule tasks', fecth_schedule_tasks({}), page(tasks, 1), { scheduleTaskData: { tasks, page: 1 } }],
  [
    'a schedule task that is done',
    done_schedule_task(5, 0),
    { success: true },
    { scheduleTaskData: { tasks: [{ id: 5, closed: 1 }] } },
  ],
  [
    'whom a task can be about',
    fetchTaskBreeders(),
    { bucks: [{ id: 1 }], does: [{ id: 2 }] },
    { taskData: { breeders: [{ id: 1 }, { id: 2 }] } },
  ],
])('the store takes %s', async (_case, creator, body, expected) => {
  await run(creator, body);
  expect(store.getState()).toMatchObject(expected);
});

test('breedings are found again without a network', async () => {
  const question = { type: 'active', page: 1 } as const;
  await run(ActionCreators.fecth_plans(question), page([{ id: 8 }], 1));
  expect(store.getState().taskData.plans).toEqual([{ id: 8 }]);
  // Empties the list, so that the row seen at the end must come from fecth_db_plans.
  store.dispatch(ActionCreators.resetAllTasks());
  expect(store.getState().taskData.plans).toEqual([]);
  await store.dispatch(ActionCreators.fecth_db_plans(question));
  expect(store.getState().taskData.plans).toEqual([{ id: 8 }]);
});

test('a weighing waits for the network, though no list shows its task', async () => {
  const weighing = { date: '03/10/2026', weight: 8 };
  await store.dispatch(ActionCreators.litter_weight_entire_task_db({ id: 6 } as Task, weighing, 3));
  // toMatchObject wants arrays of equal length, so exactly one job is waiting. Task 6 is not in
  // the schedule list, hence the error below, but that does not keep the job out of the queue.
  expect(await getQueueHistory()).toMatchObject([{ id: 6, params: { param: weighing, litterId: 3 } }]);
  expect(store.getState().scheduleTaskData.error).toBe('Task Not Valid');
});
