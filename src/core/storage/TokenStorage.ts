import { getSecret, removeSecret, setSecret } from '#/platform/secureStore';
import { deviceStorage } from './deviceStorage';
import { inOrder } from './inOrder';

const accessToken = 'AccessToken';
const authorizationCode = 'AuthorizationCode';
const settings = 'Settings';

/** How the signed-in user wants things shown. */
export type DisplaySettings = {
  dateFormat?: string;
  dateFormatShort?: string;
  currency?: string;
  weightUnit?: string;
  defaultBreed?: string | null;
  dafaultPrefix?: string | null;
};

/** The sign-in state. Its secrets are read and written in order with everything else on the device. */
export const TokenStorage = {
  /** "" when nobody is signed in. */
  getAccessToken: () => read(accessToken),
  setAccessToken: (token: string) => inOrder(() => setSecret(accessToken, token)),
  removeAccessToken: () => inBackground(inOrder(() => removeSecret(accessToken))),

  /** The code of a sign-in with Apple, "" when there is none. */
  getAuthorizationCode: () => read(authorizationCode),
  setAuthorizationCode: (code: string) => inOrder(() => setSecret(authorizationCode, code)),
  removeAuthorizationCode: () => inBackground(inOrder(() => removeSecret(authorizationCode))),

  saveSettings: (record: DisplaySettings) =>
    inBackground(deviceStorage.set(settings, JSON.stringify(record))),
  removeSettings: () => inBackground(deviceStorage.remove(settings)),
  /** The record's JSON text. */
  getSettings: () => deviceStorage.get(settings),
};

async function read(key: string): Promise<string> {
  return (await inOrder(() => getSecret(key))) ?? '';
}

function inBackground(work: Promise<void>): void {
  work.catch((error: unknown) => console.warn('The device storage failed', error));
}
