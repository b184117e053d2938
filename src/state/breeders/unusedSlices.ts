const constant =
  <State>(state: State) =>
  (): State =>
    state;

const idle = { isLoading: false, isSaving: false, error: '' };

// Screens keep these records themselves; the slices only hold their place in the state tree.
export const breederLedgerDataReducer = constant({ ...idle, ledgers: [], total: 0, totalPages: 0 });
export const breederCategoriesDataReducer = constant({ ...idle, breederCategories: [] });
export const breederNotesDataReducer = constant({ ...idle, breederNotes: [] });
