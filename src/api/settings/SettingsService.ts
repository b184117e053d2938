import type { Id } from '#/api/records';
import { del, path, post, put } from '#/core/requests/endpoints';
import { askSettings } from '#/core/settings/askSettings';
import type { BreedChain, TreatmentChainData } from '#/core/settings/BreedChain';
import type { User, UserSettings } from '#/core/settings/UserSettings';
import type { DeviceFacts } from '#/platform/device';

/** What an accepted save of the account answers: messages, and settings that follow from it. */
export type SavedSettings = Pick<UserSettings, 'features' | 'help_section'> & { success?: string[] };

/** The signed-in account's settings and its task templates. */
export const SettingsService = {
  getSettings: (facts?: DeviceFacts) =>
    askSettings(
      // The server has always been sent "?&app_version=" here.
      facts && {
        '&app_version': facts.app_version,
        device_name: facts.device_name,
        device_type: facts.device_type,
      },
    ),
  /** Saves the whole account: what a screen doesn't change goes back as it was read. */
  save: (user: User) => post<SavedSettings>(path`admin/users/${user.id}/settings`, user),
  addChain: (body: { name: string; type?: 'litter' | 'treatment' }) =>
    post<{ chain?: BreedChain }>('admin/chains', body),
  updateChain: (id: Id, name: string) => put(path`admin/chains/${id}`, { name }),
  updateChainTreatment: (id: Id, body: { name: string; data: TreatmentChainData }) =>
    put<{ chain?: BreedChain }>(path`admin/chains/${id}`, body),
  deleteChian: (id: Id) => del(path`admin/chains/${id}`),
  /** Tells the server where push messages for this device go. */
  registerToken: (token: string) => post('admin/mobile/device/register', { device_id: token }),
};
