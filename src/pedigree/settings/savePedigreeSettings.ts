/*
 * Merges an edit of the pedigree settings into the account's newest record and sends the merged
 * whole. The object that was sent also becomes the app's global settings, unless the answer is a
 * refusal; the caller gets the answer either way.
 */
import { BreederService } from '#/api/breeders/BreederService';
import { applyEdit } from '#/core/records/applyEdit';
import type { Edit } from '#/core/records/Edit';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { isRefused } from '#/core/requests/refusal';
import { setPedigreeSettings } from '#/core/settings/GlobalSettings';
import type { PedigreeSettings } from '#/core/settings/PedigreeSettings';
import { askAccount } from '#/state/session/askAccount';

type Body = { userId: number; settings: PedigreeSettings };

/** Saves what the user has changed in the looks of pedigrees, each switch by itself, and applies it. */
export async function savePedigreeSettings({ from, to }: Edit<PedigreeSettings>) {
  // Filled by the callback below, so that what is applied afterwards is exactly what was sent.
  let saved: PedigreeSettings = {};
  const answer = await readModifyWrite(
    {
      record: 'account',
      ask: askAccount,
      send: ({ userId, settings }: Body) => BreederService.savePedigreeSettings(userId, settings),
    },
    ({ user }) => {
      const newest = user.pedigree_settings ?? {};
      const toggles = applyEdit(newest.toggles ?? {}, { from: from.toggles ?? {}, to: to.toggles ?? {} });
      // The merged toggles come last to win over those of the outer merge; without `to.toggles`
      // the spread adds nothing.
      saved = { ...applyEdit(newest, { from, to }), ...(to.toggles && { toggles }) };
      return { userId: user.id, settings: saved };
    },
  );
  if (!isRefused(answer)) setPedigreeSettings(saved);
  return answer;
}
