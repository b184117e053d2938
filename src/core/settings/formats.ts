import { errorData } from '#/core/requests/failures';
import { isRefused } from '#/core/requests/refusal';
import { withCrashTold } from '#/core/requests/reading';
import { askSo } from '#/core/requests/send';
import { isSessionExpired } from '#/core/requests/SessionExpired';
import { halfAMinuteAgo, SharedFact } from '#/core/requests/SharedFact';
import { askSettings } from './askSettings';

/** Checks that the app has the account's current date format and units. */
export const formats = new SharedFact(async () => {
  const answer = await askSo({ isForLater: true }, askSettings);
  return isRefused(answer) ? { ...answer, ok: false, data: null } : null;
});

/** Checks the formats now. It never rejects: it resolves with whether the check has succeeded. */
export const followFormats = () =>
  formats.ask().then(
    (failure) => !failure,
    () => false,
  );

/** Await it before a day or a weight is sent. Resolves with the server's answer if it refuses, else with null. */
export const confirmFormats = () =>
  formats
    .askUnlessKnown(halfAMinuteAgo())
    .then((failure) => failure && withCrashTold(failure))
    // An ended session is no failure here, because the next request finds it out and handles it.
    .catch((error: unknown) => (isSessionExpired(error) ? null : errorData(error)));
