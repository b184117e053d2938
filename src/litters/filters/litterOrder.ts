const orders: Record<string, string | undefined> = {
  ID: 'given_id|asc',
  'ID (desc)': 'given_id|desc',
  'Age (asc)': 'born|asc',
  'Age (desc)': 'born|desc',
  'Cage (asc)': 'cage|asc',
  'Cage (desc)': 'cage|desc',
};

/** What a list of litters sends for one of the labels of `LitterSorting`. */
export const litterOrder = (sorting: string) => orders[sorting] ?? 'born|asc';
