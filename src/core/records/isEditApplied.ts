import { sameJson } from '#/core/sameJson';
import type { Edit } from './Edit';
import { applyEdit } from './applyEdit';

/** Whether a record already has everything that an edit changes. */
export const isEditApplied = <Entries extends object>(now: Entries, edit: Edit<Entries>) =>
  sameJson(applyEdit(now, edit), now);
