import { BreederCategoryService } from '#/api/breeders/BreederCategoryService';
import type { Id } from '#/api/records';
import { alertRefusal, isRefused } from '#/core/requests/refusal';

async function idOf(name: string): Promise<Id | undefined> {
  const { data } = await BreederCategoryService.getBreederCategories();
  return data?.find((category) => category.name === name)?.id;
}

/** The id of a category that the user has named, which is added if need be. Undefined when the server refuses. */
export async function addCategory(name: string): Promise<Id | undefined> {
  const known = await idOf(name);
  if (known) return known;
  const answer = await BreederCategoryService.addNewCategory({ name });
  if (!isRefused(answer)) return idOf(name);
  alertRefusal(answer);
  return undefined;
}
