import type { Litter } from './Litter';

/** What menus and questions call a litter. */
export const litterName = ({ given_id }: Partial<Pick<Litter, 'given_id'>>) =>
  `Litter ${given_id ?? ''}`.trimEnd();
