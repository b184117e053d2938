import { appInstanceId, logEvent, startAnalytics, trackEvent } from './analytics';
import { reportMessage, setCrashUser, startCrashReports } from './crashReports';
import {
  askPushPermission,
  deletePushToken,
  installBackgroundPushHandler,
  isPushPermitted,
  onPushTokenChange,
  pushToken,
  registerForPush,
} from './push';
import { availableProviders, signInWith } from './socialSignIn';
import { configureChat } from './supportChat';
import { checkForUpdate, InstallMode, runningPackage, synchroniseUpdate } from './updates';

jest.unmock('./serviceOff');

jest.mock('./buildSettings', () => ({ buildSettings: {} }));

test('without any key, and without the native code of the services, the app runs and says once what is off', async () => {
  const log = jest.spyOn(console, 'info').mockImplementation(() => {});
  for (let start = 1; start <= 2; start++) {
    startCrashReports();
    setCrashUser({ email: 'ann@example.com' });
    reportMessage('Something went wrong');
    installBackgroundPushHandler();
    onPushTokenChange(() => {})();
    configureChat();
    await Promise.all([startAnalytics(), trackEvent('Create kit'), logEvent('Create_kit')]);
    await Promise.all([registerForPush(), deletePushToken()]);
    expect(await Promise.all([isPushPermitted(), askPushPermission()])).toEqual([false, false]);
    expect(await Promise.all([pushToken(), appInstanceId()])).toEqual(['', '']);
    expect(availableProviders()).toEqual(['apple']);
    expect(await signInWith('facebook')).toEqual({ outcome: 'failed' });
    expect(await Promise.all([checkForUpdate(), runningPackage()])).toEqual([null, null]);
    const modes = { installMode: InstallMode.AtOnce, mandatoryInstallMode: InstallMode.AtOnce };
    expect(await synchroniseUpdate(modes)).toBe('UpToDate');
  }
  expect(log.mock.calls.map(([text]) => String(text).split(':')[0]).sort()).toEqual([
    'Crash reports',
    'Firebase analytics',
    'Push messages',
    'Sign-in with facebook',
    'Support chat',
    'Updates over the air',
    'Usage analytics',
  ]);
});
