import { getFCMToken, setFCMToken } from '#/api/LocalCache';
import { SettingsService } from '#/api/settings/SettingsService';
import { isRefused } from '#/core/requests/refusal';
import { TokenStorage } from '#/core/storage/TokenStorage';
import {
  askPushPermission,
  isPushPermitted,
  onPushTokenChange,
  pushToken,
  registerForPush,
} from '#/platform/push';

/** The token counts as registered only once the server has it, so a failed request is made up for at the next start. */
async function sendToken(token: string) {
  // The system also makes a new token after a sign-out.
  if (!token || !(await TokenStorage.getAccessToken())) return;
  if (!isRefused(await SettingsService.registerToken(token))) void setFCMToken(token);
}

const logFailure = (error: unknown) => console.warn('The device was not registered for push messages', error);

let stopFollowing = () => {};

function followToken() {
  stopFollowing();
  stopFollowing = onPushTokenChange((token) => void sendToken(token).catch(logFailure));
}

/** Registers the device for push messages, with the user's permission. Failures are only logged. */
export async function registerPush({ onlyIfNone }: { onlyIfNone: boolean }) {
  try {
    followToken();
    if (onlyIfNone && (await getFCMToken())) return;
    if (!(await isPushPermitted())) await askPushPermission();
    await registerForPush();
    await sendToken(await pushToken());
  } catch (error) {
    logFailure(error);
  }
}
