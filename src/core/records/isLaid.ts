import { sameJson } from '#/core/sameJson';
import type { Edit } from './Edit';
import { layOver } from './layOver';

/** Whether a record already has all that an edit has touched. */
export const isLaid = <Entries extends object>(now: Entries, edit: Edit<Entries>) =>
  sameJson(layOver(now, edit), now);
