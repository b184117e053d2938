import type { CategoryChoice } from '#/ui/navigation/RootParamList';

/**
 * Puts a category that the user has just named into the list, or renames the one named before. The server learns of it
 * with the breeder that is saved with it, so a list holds only one, and its owner offers it again.
 */
export function nameCategory(list: CategoryChoice[], name: string): CategoryChoice {
  const known = list.find(({ id }) => id === 'new');
  if (known) return Object.assign(known, { name });
  const category: CategoryChoice = { id: 'new', name };
  list.push(category);
  return category;
}
