import { member } from '#/api/member';
import type { Id } from '#/api/records';
import { del, get, path, post, put } from '#/core/requests/endpoints';
import type { BreederCategory } from './BreederCategory';

export const BreederCategoryService = {
  getBreederCategories: () =>
    member(get<{ categories?: BreederCategory[] }>('admin/breeders/categories'), 'categories'),
  addNewCategory: (category: Partial<BreederCategory>) =>
    post<BreederCategory>('admin/breeders/categories', category),
  updateCategory: (category: BreederCategory) =>
    put<BreederCategory>(path`admin/breeders/categories/${category.id}`, category),
  deleteCategory: (id: Id) => del(path`admin/breeders/categories/${id}`),
};
