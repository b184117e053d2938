import { CachedCheck } from '#/core/requests/CachedCheck';
import { isRefused } from '#/core/requests/refusal';
import { withRequestOptions } from '#/core/requests/send';
import { askSettings } from './askSettings';

/** Checks that the app has the account's current date format and units. */
export const formatsCheck = new CachedCheck(async () => {
  const answer = await withRequestOptions({ isBackground: true }, askSettings);
  return isRefused(answer) ? { ...answer, ok: false, data: null } : null;
});

/** Checks the formats now. It never rejects: it resolves with whether the check has succeeded. */
export const refreshFormats = async () =>
  (await formatsCheck.ensure(Date.now()).catch(() => 'lost')) === null;
