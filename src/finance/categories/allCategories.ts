import type { LedgerCategoryChoice } from '#/api/finance/LedgerCategory';

/** The first row of choosers. The server doesn't know it. */
export const allCategories: LedgerCategoryChoice = { id: null, name: 'All' };
