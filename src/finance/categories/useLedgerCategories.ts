import type { LedgerCategory } from '#/api/finance/LedgerCategory';
import { LedgerCategoryService } from '#/api/finance/LedgerCategoryService';
import { getLedgerCategories, setLedgerCategories } from '#/api/LocalCache';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';

const source: RecordSource<undefined, LedgerCategory[]> = {
  read: getLedgerCategories,
  ask: LedgerCategoryService.getLedgerCategories,
  write: setLedgerCategories,
};

/** What the rabbitry's income and expenses are grouped by. */
export function useLedgerCategories() {
  const { record: categories, ...loaded } = useCachedRecord(source);
  return { categories, ...loaded };
}
