import type { BreederList } from '#/api/breeders/Breeder';
import type { BreederCategory } from '#/api/breeders/BreederCategory';
import { BreederCategoryService } from '#/api/breeders/BreederCategoryService';
import { BreederService } from '#/api/breeders/BreederService';
import type { LedgerCategory } from '#/api/finance/LedgerCategory';
import { LedgerCategoryService } from '#/api/finance/LedgerCategoryService';
import type { LedgerEntryBody, LedgerPage } from '#/api/finance/LedgerEntry';
import { LedgerService } from '#/api/finance/LedgerService';
import { LitterService } from '#/api/litters/LitterService';
import { getBreeder, getBreederCategories } from '#/api/LocalCache';
import type { Id, Paged } from '#/api/records';
import { saveTask } from '#/api/tasks/saveTask';
import type { NewTask, Task } from '#/api/tasks/Task';
import type { TaskEntries } from '#/api/tasks/TaskEntries';
import { TaskService } from '#/api/tasks/TaskService';
import type { Edit } from '#/core/records/Edit';
import { accepted } from '#/core/requests/Answer';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { Action } from '#/state/Action';
import { ActionTypes } from '#/state/ActionTypes';
import { BreederActions } from '#/state/breeders/BreederActions';
import type { StatusCallbacks } from '#/state/breeders/statusCreator';
import { asking, type Callbacks } from './asking';
import type { StorePage } from './pageInto';
import { spareTaskActions } from './spareTaskActions';

/** A page as the store takes it; nothing when the answer holds none. */
const pageOf = (paged: Partial<Paged<object>> | null | undefined): StorePage | null =>
  paged?.data
    ? { rows: paged.data, page: paged.current_page || 1, totalPageCount: paged.last_page || 1 }
    : null;

function ledgerPageOf(answer: LedgerPage | null) {
  const page = pageOf(answer?.ledger);
  return page && { ...page, total: answer?.total ?? 0 };
}

const bucksAndDoes = (list: BreederList | null) => list && [...list.bucks, ...list.does];

type CategoryBody = Pick<LedgerCategory, 'name' | 'description'>;
type Mark = 'archived' | 'culled' | 'died';

/** The creators that no screen calls. Each is a function around its request, so that a start pays for none of them. */
export const spareActions = {
  ...spareTaskActions,

  // Breeders
  breedersFetch: (query: Query) =>
    asking('FETCH_BREEDERS', () => BreederService.getBreeders(query), {
      take: (answer) => pageOf(answer?.breeders),
    }),
  breederFetchDb: (id: Id) => asking('FETCH_BREEDER_ITEM', async () => accepted(await getBreeder(id))),
  breederFetchWithoutLoad: (id: Id) =>
    asking('FETCH_BREEDER_ITEM_WITHOUTLOAD', () => BreederService.getBreeder(id)),
  fetchBreederData: (id: Id) => asking('FETCH_BREEDER_ITEM', () => BreederService.getFetchBreederData(id)),
  breederLedgersFetch: (query: Query) =>
    asking('FETCH_BREEDER_LEDGER', () => BreederService.getLedgersByBreeder(query), { take: ledgerPageOf }),
  exportBreeders: () =>
    asking('EXPORT_BREEDERS', () => BreederService.exportBreeders(), { take: (answer) => answer ?? {} }),
  /** Sets one mark of a breeder, or takes it back. */
  markBreeder(id: Id, mark: Mark, isSet: boolean, callbacks?: StatusCallbacks) {
    if (mark === 'archived') return BreederActions.markAsArchivedStatus(id, isSet, callbacks);
    if (mark === 'culled') return BreederActions.markAsCulledStatus(id, isSet, callbacks);
    return BreederActions.markAsDiedStatus(id, { died: isSet }, callbacks);
  },

  // Breeder categories
  breederCategoriesFetch: () =>
    asking('FETCH_BREEDER_CATEGORIES', () => BreederCategoryService.getBreederCategories()),
  dbBreedCategoriesFetch: () =>
    asking('FETCH_BREEDER_CATEGORIES', async () => accepted(await getBreederCategories())),
  addNewBreederCategory: (category: Partial<BreederCategory>) =>
    asking('ADD_NEW_BREEDER_CATEGORY', () => BreederCategoryService.addNewCategory(category)),
  updateBreederCategory: (category: BreederCategory) =>
    asking('UPDATE_BREEDER_CATEGORY', () => BreederCategoryService.updateCategory(category)),
  deleteBreederCategory: (id: Id) =>
    asking('DELETE_BREEDER_CATEGORY', () => BreederCategoryService.deleteCategory(id), { take: () => id }),

  // Litters
  kitsFetch: (litterId: Id) => asking('FETCH_LITTER_KITS', () => LitterService.getKits(litterId)),
  fetchLitter: (litterId: Id) => asking('FETCH_LITTER_ITEM', () => LitterService.getLitter(litterId)),

  // Ledger
  ledgersFetch: (query: Query, callbacks?: Callbacks) =>
    asking('FETCH_LEDGER', () => LedgerService.getLedgers(query), { take: ledgerPageOf, callbacks }),
  addNewLedger: (entry: LedgerEntryBody, callbacks?: Callbacks) =>
    asking('ADD_NEW_LEDGER', () => LedgerService.addNewLedger(entry), { callbacks }),
  updateLedger: (entry: LedgerEntryBody & { id: Id }, callbacks?: Callbacks) =>
    asking('UPDATE_LEDGER', () => LedgerService.updateLedger(entry), { callbacks }),
  deleteLedger: (id: Id, callbacks?: Callbacks) =>
    asking('DELETE_LEDGER', () => LedgerService.deleteLedger(id), { take: () => id, callbacks }),

  // Ledger categories
  ledgerCategoriesFetch: () =>
    asking('FETCH_LEDGER_CATEGORIES', () => LedgerCategoryService.getLedgerCategories()),
  addNewLedgerCategory: (category: CategoryBody, callbacks?: Callbacks) =>
    asking('ADD_NEW_LEDGER_CATEGORY', () => LedgerCategoryService.addNewCategory(category), { callbacks }),
  updateLedgerCategory: (category: CategoryBody & { id: Id }, callbacks?: Callbacks) =>
    asking('UPDATE_LEDGER_CATEGORY', () => LedgerCategoryService.updateCategory(category), { callbacks }),
  deleteLedgerCategory: (id: Id, callbacks?: Callbacks) =>
    asking('DELETE_LEDGER_CATEGORY', () => LedgerCategoryService.deleteCategory(id), {
      take: () => id,
      callbacks,
    }),

  // Breeders and litters that a task can be about
  fetchTaskBreeders: () =>
    asking('FETCH_TASK_BREEDERS', () => BreederService.getBreederList(), { take: bucksAndDoes }),
  fetchTaskLitters: () => asking('FETCH_TASK_LITTERS', () => LitterService.getLittersList()),

  // Schedule tasks
  fecth_schedule_tasks: (query: Query) =>
    asking('FETCH_SCHEDULE_TASKS', () => TaskService.getTasks(query), { take: pageOf }),
  add_schedule_task: (task: NewTask) => asking('ADD_SCHEDULE_TASK', () => TaskService.addTask(task)),
  update_schedule_task: (id: Id, edit: Edit<TaskEntries>) =>
    asking('UPDATE_SCHEDULE_TASK', () => saveTask(id, edit)),
  /** `isClosed` is the task's state before the change. */
  done_schedule_task: (id: Id, isClosed: Task['closed']) =>
    asking('DONE_SCHEDULE_TASK', () => TaskService.closeTask(id, isClosed), {
      take: (answer) => ({ id, closed: answer?.event?.closed ?? (Number(isClosed) === 1 ? 0 : 1) }),
    }),
  delete_schedule_task: (id: Id) =>
    asking('DELETE_SCHEDULE_TASK', () => TaskService.deleteTask(id), { take: () => id }),
  fetchScheduleTaskBreeders: () =>
    asking('FETCH_SCHEDULE_TASK_BREEDERS', () => BreederService.getBreederList(), { take: bucksAndDoes }),
  fetchScheduleTaskLitters: () => asking('FETCH_SCHEDULE_TASK_LITTERS', () => LitterService.getLittersList()),
  clearScheduleTask: (): Action => ({ type: ActionTypes.CLEAR_SCHEDULE_TASK }),
};
