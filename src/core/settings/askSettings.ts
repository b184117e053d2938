import type { Answer } from '#/core/requests/Answer';
import { queryStringBuilder, type Query } from '#/core/requests/queryStringBuilder';
import { isRefused } from '#/core/requests/refusal';
import { keepRequestOptions, send } from '#/core/requests/send';
import { apiBaseUri } from '#/platform/buildSettings';
import { applyFormats } from './applyFormats';
import type { UserSettings } from './UserSettings';

const address = apiBaseUri + 'admin/users/settings/getDataCurrent';

let saves = 0;
// Requests are numbered, because timestamps would fail when the clock is set back.
let asked = 0;
let confirmed = 0;

/** The server has accepted a change of the account: answers that were asked for before are outdated. */
export const countAccountSave = (): void => void saves++;

/** Gets the account's settings, and takes over the date format, units and currency if they have changed. */
export async function askSettings(query?: Query): Promise<Answer<UserSettings>> {
  const known = saves;
  const question = (asked += 1);
  const withSameOptions = keepRequestOptions();
  const answer = await send<UserSettings>({
    method: 'GET',
    address: address + (query ? queryStringBuilder(query) : ''),
    zone: 'address',
  });
  // A later question may have been answered first.
  if (known !== saves || question < confirmed) return withSameOptions(() => askSettings(query));
  if (!isRefused(answer) && answer.data?.user) {
    await applyFormats(answer.data.user);
    confirmed = question;
  }
  return answer;
}
