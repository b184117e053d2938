/*
 * Saves a template edit on top of the newest record instead of overwriting it: the record is
 * looked up by id, the difference between `from` and `to` is applied to it, and the result goes to
 * the service's update.
 */
import { CageCardService } from '#/api/cages/CageCardService';
import type { CageCardTemplate, CageCardTemplatePage } from '#/api/cages/CageCardTemplate';
import { applyEdit } from '#/core/records/applyEdit';
import { findListed } from '#/core/records/findListed';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { serializeFields } from './design/cardFields';

const allTemplates = {
  ask: (_: undefined, page: number) => CageCardService.getTemplates(page),
  pageOf: ({ templates, totalPages }: CageCardTemplatePage) => ({ data: templates, last_page: totalPages }),
};

/** Saves what the user has changed of a template, each place of the card by itself. */
export const saveTemplate = ({ from, to }: { from: Partial<CageCardTemplate>; to: CageCardTemplate }) =>
  readModifyWrite(
    {
      record: `template ${to.id}`,
      ask: () => findListed(to.id, allTemplates, [undefined]),
      send: CageCardService.update,
    },
    (newest) => {
      // `from` may be partial, so its `fields` can be undefined when it reaches `serializeFields`.
      const edit = { from: serializeFields(from.fields), to: serializeFields(to.fields) };
      // The separately merged `fields` must come last in the spread, or the value from the outer
      // `applyEdit` would win.
      return { ...applyEdit(newest, { from, to }), fields: applyEdit(serializeFields(newest.fields), edit) };
    },
  );
