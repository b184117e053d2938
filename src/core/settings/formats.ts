import { halfAMinuteAgo, CachedCheck } from '#/core/requests/CachedCheck';
import { errorData } from '#/core/requests/failures';
import { withCrashAlert } from '#/core/requests/reading';
import { isRefused } from '#/core/requests/refusal';
import { withRequestOptions } from '#/core/requests/send';
import { isSessionExpired } from '#/core/requests/SessionExpired';
import { askSettings } from './askSettings';

/** Checks that the app has the account's current date format and units. */
export const formatsCheck = new CachedCheck(async () => {
  const answer = await withRequestOptions({ isBackground: true }, askSettings);
  return isRefused(answer) ? { ...answer, ok: false, data: null } : null;
});

/** Checks the formats now. It never rejects: it resolves with whether the check has succeeded. */
export const refreshFormats = () =>
  formatsCheck.run().then(
    (failure) => !failure,
    () => false,
  );

/** Await it before a day or a weight is sent. Resolves with the server's answer if it refuses, else with null. */
export const ensureFormats = () =>
  formatsCheck
    .runIfStale(halfAMinuteAgo())
    .then((failure) => failure && withCrashAlert(failure))
    // An ended session is no failure here, because the next request finds it out and handles it.
    .catch((error: unknown) => (isSessionExpired(error) ? null : errorData(error)));
