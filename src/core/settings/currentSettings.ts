import { chainsOfMap } from './chainsOfMap';
import type { User, UserSettings } from '#/core/settings/UserSettings';
import { jsonEntry } from '#/core/storage/entries';
import { storedValues } from '#/core/storage/storedValues';

const key = 'user_settings';
const entry = jsonEntry<UserSettings>(key);

/** The newest settings of the account: the last accepted answer and every accepted change since. */
export function readSettings(): Promise<UserSettings | null> {
  return entry.read();
}

export async function storeSettings(answer: UserSettings | null | undefined): Promise<void> {
  await entry.write(answer);
  // Written at once, not after the usual delay: the next start reads them first.
  storedValues.flush(key);
}

/** Puts what the server has accepted into the settings, until the next answer brings them. */
export function changeUser(members: Partial<User>): Promise<void> {
  const { breedchains: chains, rabbitry_info: rabbitry } = members;
  return entry.update((settings) => {
    if (!settings?.user) return null;
    return {
      ...settings,
      user: { ...settings.user, ...members },
      ...(rabbitry && { rabbitry: { ...settings.rabbitry, ...rabbitry } }),
      ...(chains && {
        chains: chainsOfMap(settings.chains, chains),
        litter_chains: chainsOfMap(settings.litter_chains, chains),
        treatment_chains: chainsOfMap(settings.treatment_chains, chains),
      }),
    };
  });
}

/** Whether butchering concerns this account: it breeds for pelts or meat, or never said what for. */
export async function getUsagePurpose(): Promise<boolean> {
  const purposes = (await readSettings())?.user?.usage_purpose;
  return !purposes || purposes.includes('pelts') || purposes.includes('meat');
}
