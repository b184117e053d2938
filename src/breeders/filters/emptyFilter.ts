import type { BreederFilter } from '#/ui/tables/BreederFilter';

const all = () => ({ id: 0, name: 'All', isSelected: true });

/** The filter that leaves nothing out. */
export const emptyFilter = (): BreederFilter => ({
  name: '',
  id: '',
  breed: '',
  cage: '',
  color: '',
  prefix: '',
  bornFrom: '',
  bornTo: '',
  acquiredFrom: '',
  acquiredTo: '',
  isDoe: '',
  status: all(),
  category: all(),
  bred: all(),
});
