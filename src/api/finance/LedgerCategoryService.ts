import type { Id } from '#/api/records';
import { del, get, path, post, put } from '#/core/requests/endpoints';
import type { LedgerCategory } from './LedgerCategory';

type CategoryBody = Pick<LedgerCategory, 'name' | 'description'>;

export const LedgerCategoryService = {
  getLedgerCategories: async () => {
    const answer = await get<{ categories?: LedgerCategory[]; message?: string }>('admin/ledger/categories');
    const { categories, message } = answer.data ?? {};
    // An answer with nothing but a message is a refusal. Without a message, there are no categories yet.
    return { ...answer, data: categories ?? (answer.data && !message ? [] : null) };
  },
  addNewCategory: (category: CategoryBody) => post<LedgerCategory>('admin/ledger/categories', category),
  updateCategory: (category: CategoryBody & { id: Id }) =>
    put<LedgerCategory>(path`admin/ledger/categories/${category.id}`, category),
  deleteCategory: (id: Id) => del(path`admin/ledger/categories/${id}`),
};
