import { sameJson } from '#/core/sameJson';
import type { Edit } from './Edit';
import { layOver } from './layOver';

/** Whether a record already has everything that an edit changes. */
export const isLaid = <Entries extends object>(now: Entries, edit: Edit<Entries>) =>
  sameJson(layOver(now, edit), now);
