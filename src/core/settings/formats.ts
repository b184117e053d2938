import { errorData } from '#/core/requests/failures';
import { isRefused } from '#/core/requests/refusal';
import { askSo } from '#/core/requests/send';
import { halfAMinuteAgo, SharedFact } from '#/core/requests/SharedFact';
import { askSettings } from './askSettings';

/** How the account writes days and weights. */
export const formats = new SharedFact(async () => {
  const answer = await askSo({ isForLater: true }, askSettings);
  return isRefused(answer) ? { ...answer, ok: false, data: null } : null;
});

/** Finds out how the account writes by now, beside what else is going on. Nobody hears of a failure. */
export const followFormats = () => formats.ask().catch(() => null);

/** To be awaited before a day or a weight is sent. Gives the refusal, if the server refuses to tell. */
export const confirmFormats = () => formats.askUnlessKnown(halfAMinuteAgo()).catch(errorData);
