import type { BreederCategory } from '#/api/breeders/BreederCategory';
import { BreederCategoryService } from '#/api/breeders/BreederCategoryService';
import { getBreederCategories, setBreederCategories } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';

const source: RecordSource<undefined, BreederCategory[]> = {
  read: getBreederCategories,
  ask: BreederCategoryService.getBreederCategories,
  write: setBreederCategories,
};

/** The user's groups of breeders. */
export function useBreederCategories() {
  const { record, ...list } = useCachedRecord(source);
  return {
    ...list,
    categories: record,
    categoryOf: (id: Id | null | undefined) => record?.find((category) => String(category.id) === String(id)),
  };
}
