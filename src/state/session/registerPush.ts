import { getFCMToken, setFCMToken } from '#/api/LocalCache';
import { SettingsService } from '#/api/settings/SettingsService';
import { isRefused } from '#/core/requests/refusal';
import { askPushPermission, isPushPermitted, onPushTokenChange, pushToken, registerForPush } from '#/platform/push';

/** The token counts as registered only once the server has it, so a failed request is made up for at the next start. */
async function sendToken(token: string) {
  if (!token) return;
  if (!isRefused(await SettingsService.registerToken(token))) void setFCMToken(token);
}

type Options = { onlyIfNone: boolean; followRefresh: boolean };

/** Registers the device for push messages, with the user's permission. Failures are only logged. */
export async function registerPush({ onlyIfNone, followRefresh }: Options) {
  try {
    if (onlyIfNone && (await getFCMToken())) return;
    if (!(await isPushPermitted())) await askPushPermission();
    await registerForPush();
    if (followRefresh) {
      onPushTokenChange((token) => {
        sendToken(token).catch((error: unknown) => console.log('The new push token was not sent', error));
      });
    }
    await sendToken(await pushToken());
  } catch (error) {
    console.log('The device was not registered for push messages', error);
  }
}
