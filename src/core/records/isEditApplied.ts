import { sameJson } from '#/core/sameJson';
import { applyEdit } from './applyEdit';
import type { Edit } from './Edit';

/** Whether a record already has everything that an edit changes. */
export const isEditApplied = <Entries extends object>(now: Entries, edit: Edit<Entries>) =>
  sameJson(applyEdit(now, edit), now);
