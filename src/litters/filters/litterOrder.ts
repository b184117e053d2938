import type { LitterSorting } from '#/core/enums/listChoices';

/** What a list of litters sends for its sort order. */
export const litterOrder: Record<LitterSorting, string> = {
  ID: 'given_id|asc',
  'ID (desc)': 'given_id|desc',
  'Age (asc)': 'born|asc',
  'Age (desc)': 'born|desc',
  'Cage (asc)': 'cage|asc',
  'Cage (desc)': 'cage|desc',
};
