import type { LedgerEntry } from '#/api/finance/LedgerEntry';
import type { Id } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
import { ActionTypes } from '#/state/ActionTypes';
import { pageInto, type StorePage } from './pageInto';
import { requestChanges } from './requestChanges';
import type { RequestName } from './stagesOf';

type State = Record<string, unknown>;
type Row = { id?: Id };

const changing =
  <Payload>(list: string, change: (rows: Row[], payload: Payload) => Row[]) =>
  (state: State, payload: Payload) => ({ [list]: change(state[list] as Row[], payload) });

/** What adding, updating and deleting a record change in its list. */
const recordChanges = (list: string, [add, update, remove]: [RequestName, RequestName, RequestName]) => ({
  ...requestChanges(
    add,
    'isSaving',
    changing(list, (rows, row: Row) => [...rows, row]),
  ),
  ...requestChanges(
    update,
    'isSaving',
    changing(list, (rows, row: Row) => rows.map((other) => (other.id === row.id ? row : other))),
  ),
  ...requestChanges(
    remove,
    'isSaving',
    changing(list, (rows, id: Id) => rows.filter((row) => row.id !== id)),
  ),
});

/** Removes an entry, and its amount from the total. */
function withoutEntry({ ledgers, total }: State, id: Id) {
  const entries = ledgers as LedgerEntry[];
  const entry = entries.find((one) => one.id === id);
  if (!entry) return {};
  const amount = Number(entry.amount) * (Number(entry.debit) === 1 ? 1 : -1);
  return { ledgers: entries.filter((one) => one !== entry), total: (Number(total) - amount).toFixed(2) };
}

/** What each action changes in the slices that no screen reads. */
export const spareChanges = {
  breederLedgerData: requestChanges('FETCH_BREEDER_LEDGER', 'isLoading', pageInto('breederLedgers')),
  breederCategoriesData: {
    ...requestChanges('FETCH_BREEDER_CATEGORIES', 'isLoading', 'breederCategories'),
    ...recordChanges('breederCategories', [
      'ADD_NEW_BREEDER_CATEGORY',
      'UPDATE_BREEDER_CATEGORY',
      'DELETE_BREEDER_CATEGORY',
    ]),
  },
  litterProfileData: requestChanges('FETCH_LITTER_KITS', 'isLoading', 'kits'),
  breederNotesData: {
    ...requestChanges('FETCH_BREEDER_NOTES', 'isLoading', 'breederNotes'),
    ...recordChanges('breederNotes', ['ADD_NEW_BREEDER_NOTE', 'UPDATE_BREEDER_NOTE', 'DELETE_BREEDER_NOTE']),
  },
  ledgerData: {
    ...requestChanges('FETCH_LEDGER', 'isLoading', pageInto('ledgers')),
    ...recordChanges('ledgers', ['ADD_NEW_LEDGER', 'UPDATE_LEDGER', 'DELETE_LEDGER']),
    ...requestChanges('DELETE_LEDGER', 'isSaving', withoutEntry),
  },
  ledgerCategoriesData: {
    ...requestChanges('FETCH_LEDGER_CATEGORIES', 'isLoading', 'ledgerCategories'),
    ...recordChanges('ledgerCategories', [
      'ADD_NEW_LEDGER_CATEGORY',
      'UPDATE_LEDGER_CATEGORY',
      'DELETE_LEDGER_CATEGORY',
    ]),
  },
  scheduleTaskData: {
    ...requestChanges('FETCH_SCHEDULE_TASKS', 'isLoading', (state: State, answer: StorePage) => ({
      ...pageInto('tasks')(state, answer),
      page: answer.page,
    })),
    ...recordChanges('tasks', ['ADD_SCHEDULE_TASK', 'UPDATE_SCHEDULE_TASK', 'DELETE_SCHEDULE_TASK']),
    ...requestChanges(
      'DONE_SCHEDULE_TASK',
      'isSaving',
      changing('tasks', (tasks, done: Pick<Task, 'id' | 'closed'>) =>
        tasks.map((task) => (task.id === done.id ? { ...task, ...done } : task)),
      ),
    ),
    ...requestChanges('FETCH_SCHEDULE_TASK_BREEDERS', 'isLoading', 'breeders'),
    ...requestChanges('FETCH_SCHEDULE_TASK_LITTERS', 'isLoading', 'litters'),
    [ActionTypes.CLEAR_SCHEDULE_TASK]: () => ({ task: {} }),
  },
};
