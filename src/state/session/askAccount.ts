import { SettingsService } from '#/api/settings/SettingsService';
import type { Answer } from '#/core/requests/Answer';
import { type Account, withUser } from './account';

/** The account as the server has it now. Settings without a user are as good as none. */
export async function askAccount(): Promise<Answer<Account>> {
  const answer = await SettingsService.getSettings();
  const account = withUser(answer.data);
  return account ? { ...answer, data: account } : { ...answer, ok: false, data: null };
}
