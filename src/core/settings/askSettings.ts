import type { Answer } from '#/core/requests/Answer';
import { get } from '#/core/requests/endpoints';
import type { Query } from '#/core/requests/queryStringBuilder';
import { isRefused } from '#/core/requests/refusal';
import { followDateFormat } from './followDateFormat';
import type { UserSettings } from './UserSettings';

/** Asks for the account's settings. Whoever asks, the app follows a date format that another device has chosen. */
export async function askSettings(query?: Query): Promise<Answer<UserSettings>> {
  const answer = await get<UserSettings>('admin/users/settings/getDataCurrent', query);
  if (!isRefused(answer) && answer.data?.user) await followDateFormat(answer.data.user);
  return answer;
}
