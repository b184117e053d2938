import type { Answer } from '#/core/requests/Answer';
import { queryStringBuilder, type Query } from '#/core/requests/queryStringBuilder';
import { isRefused } from '#/core/requests/refusal';
import { currentRequestOptions, send, withRequestOptions } from '#/core/requests/send';
import { apiBaseUri } from '#/platform/buildSettings';
import { applyFormats } from './applyFormats';
import type { UserSettings } from './UserSettings';

// Requests are numbered, because timestamps would fail when the clock is set back.
let asked = 0;
let confirmed = 0;

/** The server has accepted a change of the account: answers that were asked for before are outdated. */
export const countAccountSave = (): void => void (confirmed = asked += 1);

/** Gets the account's settings, and takes over the date format, units and currency if they have changed. */
export async function askSettings(query?: Query): Promise<Answer<UserSettings>> {
  const question = (asked += 1);
  const options = currentRequestOptions();
  const path = `admin/users/settings/getDataCurrent${queryStringBuilder(query)}`;
  const answer = await send<UserSettings>({ method: 'GET', address: apiBaseUri + path, zone: 'address' });
  // A later question may have been answered first.
  if (question < confirmed) return withRequestOptions(options, () => askSettings(query));
  if (!isRefused(answer) && answer.data?.user) {
    confirmed = question;
    await applyFormats(answer.data.user);
  }
  return answer;
}
