import { reducerOf, type Reducer } from '#/state/Action';
import { spareChanges } from './spareChanges';

/** Every action of these slices has one of these words in its type. */
const ownActions = /ledger|categor|note|litter_kits|schedule_task/;

/** The changes are set up when the first of these actions comes: a start does without them. */
const spare =
  <State extends Record<string, unknown>>(slice: keyof typeof spareChanges, initial: State): Reducer<State> =>
  (state = initial, action) =>
    ownActions.test(action.type)
      ? (reducerOf<Record<string, unknown>>(initial, spareChanges[slice])(state, action) as State)
      : state;

const loading = { isLoading: false, error: '' };
const idle = { ...loading, isSaving: false };

/**
 * The parts of the store that no screen reads: screens ask the services, and keep these records themselves. The same
 * holds for the breeders in `breederData`, and for the breeders, litters and plans in `taskData`.
 */
export const spareSlices = {
  breederLedgerData: spare('breederLedgerData', {
    ...loading,
    breederLedgers: [],
    total: 0,
    totalPageCount: 1,
  }),
  breederCategoriesData: spare('breederCategoriesData', { ...idle, breederCategories: [] }),
  litterProfileData: spare('litterProfileData', { ...loading, kits: [] }),
  breederNotesData: spare('breederNotesData', { ...idle, breederNotes: [] }),
  ledgerData: spare('ledgerData', { ...idle, ledgers: [], total: 0, totalPageCount: 1 }),
  ledgerCategoriesData: spare('ledgerCategoriesData', { ...idle, ledgerCategories: [] }),
  scheduleTaskData: spare('scheduleTaskData', {
    ...idle,
    tasks: [],
    task: {},
    page: 1,
    totalPageCount: 1,
    breeders: [],
    litters: [],
  }),
};
