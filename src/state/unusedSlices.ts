const constant =
  <State>(state: State) =>
  (): State =>
    state;

const idle = { isLoading: false, isSaving: false, error: '' };

// Screens keep these records themselves; the slices only hold their place in the state tree.
export const unusedSlices = {
  breederLedgerData: constant({
    breederLedgers: [],
    total: 0,
    totalPageCount: 1,
    isLoading: false,
    error: '',
  }),
  breederCategoriesData: constant({ ...idle, breederCategories: [] }),
  breederNotesData: constant({ ...idle, breederNotes: [] }),
  litterProfileData: constant({ kits: [], isLoading: false, error: '' }),
  scheduleTaskData: constant({
    ...idle,
    tasks: [],
    task: {},
    page: 1,
    totalPageCount: 1,
    breeders: [],
    litters: [],
  }),
  ledgerData: constant({ ...idle, ledgers: [], total: 0, totalPageCount: 1 }),
  ledgerCategoriesData: constant({ ...idle, ledgerCategories: [] }),
};
