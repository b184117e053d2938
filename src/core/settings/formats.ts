import { errorData } from '#/core/requests/failures';
import { isRefused } from '#/core/requests/refusal';
import { askSo } from '#/core/requests/send';
import { isSessionExpired } from '#/core/requests/SessionExpired';
import { halfAMinuteAgo, SharedFact } from '#/core/requests/SharedFact';
import { askSettings } from './askSettings';

/** How the account writes days and weights. */
export const formats = new SharedFact(async () => {
  const answer = await askSo({ isForLater: true }, askSettings);
  return isRefused(answer) ? { ...answer, ok: false, data: null } : null;
});

/** Finds out how the account writes by now. Nobody hears of a failure: it resolves with whether the server has told. */
export const followFormats = () =>
  formats.ask().then(
    (failure) => !failure,
    () => false,
  );

/** To be awaited before a day or a weight is sent. Gives the refusal, if the server refuses to tell. */
export const confirmFormats = () =>
  formats
    .askUnlessKnown(halfAMinuteAgo())
    // What is sent next finds out that the session has ended.
    .catch((error: unknown) => (isSessionExpired(error) ? null : errorData(error)));
