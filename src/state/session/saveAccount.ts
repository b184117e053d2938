import { type SavedSettings, SettingsService } from '#/api/settings/SettingsService';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import type { Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { countAccountSave } from '#/core/settings/askSettings';
import { changeUser } from '#/core/settings/currentSettings';
import { formatsCheck } from '#/core/settings/formats';
import type { User } from '#/core/settings/UserSettings';
import { type Account, adoptAccount } from './account';
import { askAccount } from './askAccount';
import { userWithChains } from './breedingChainSetup';

/** Sent with one save, and never stored. */
type Passwords = Required<Pick<User, 'password' | 'new_password' | 'new_password_confirmation'>>;

/**
 * Saves a change of the account. A save sends the whole account with its task templates, so `change` gets the newest
 * one from the server, and returns what is to be replaced.
 */
export async function saveAccount(
  change: (newest: Account) => Partial<User>,
  passwords?: Passwords,
): Promise<Answer<SavedSettings>> {
  let changes: Partial<User> = {};
  const answer = await readModifyWrite({ record: 'account', ask: askAccount, send }, (account) => {
    adoptAccount(account);
    changes = change(account);
    const user = userWithChains(account);
    const breedchains = { ...user.breedchains, ...user.treatmentChains, ...user.litterchains };
    return { ...user, breedchains, ...changes, ...passwords };
  });
  if (isSaved(answer)) {
    countAccountSave();
    await changeUser(changes);
  }
  return answer;
}

/** The server may take over new formats. */
const send = (user: Parameters<typeof SettingsService.save>[0]) =>
  formatsCheck.whileChanging(() => SettingsService.save(user));

/** An accepted save has a message in `success`. */
const isSaved = (answer: Answer<SavedSettings>) => !isRefused(answer) && Boolean(answer.data?.success);
