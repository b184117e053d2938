import { type SavedSettings, SettingsService } from '#/api/settings/SettingsService';
import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { changeUser, readSettings } from '#/core/settings/currentSettings';
import type { User } from '#/core/settings/UserSettings';
import { accountOf, withUser } from './account';
import { userWithChains } from './breedingChainSetup';

/** What travels with one save and is kept nowhere. */
type Passwords = Required<Pick<User, 'password' | 'new_password' | 'new_password_confirmation'>>;

/**
 * Saves changes of the account. A save sends the whole account: all that isn't changed here goes as the newest settings
 * have it, so that no screen brings back what another has replaced.
 */
export async function saveAccount(
  changes: Partial<User>,
  passwords?: Passwords,
): Promise<Answer<SavedSettings>> {
  const account = withUser(await readSettings()) ?? accountOf(await SettingsService.getSettings());
  if (!account) throw new Error('There is no account to change');
  const user = userWithChains(account);
  const breedchains = { ...user.breedchains, ...user.treatmentChains, ...user.litterchains };
  const answer = await SettingsService.save({ ...user, breedchains, ...changes, ...passwords });
  if (isSaved(answer)) await changeUser(changes);
  return answer;
}

/** An accepted save says so in words. */
const isSaved = (answer: Answer<SavedSettings>) => !isRefused(answer) && Boolean(answer.data?.success);
