/*
 * Tests the update client with the native module, the restart and the build's keys mocked. `check`
 * sets what the service offers and `fetchUpdate` what the download gives, and the tests compare
 * the reported statuses, the offered package and the restarts. The module under test is loaded
 * once, so its installed id and its restart flags carry over from test to test.
 */
import * as Updates from 'expo-updates';

import { restartApp } from './restart';
import {
  allowRestart,
  checkForUpdate,
  disallowRestart,
  InstallMode,
  SyncStatus,
  synchroniseUpdate,
} from './updates';

// Without a key the client stops before it asks the service; a key for each platform makes the
// tests independent of the platform.
jest.mock('./buildSettings', () => ({ buildSettings: { updatesKeyIos: 'key', updatesKeyAndroid: 'key' } }));
jest.mock('./restart', () => ({ restartApp: jest.fn() }));
jest.mock('expo-updates', () => ({
  isEnabled: true,
  runtimeVersion: '1.0.0',
  setExtraParamAsync: jest.fn(),
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  addUpdatesStateChangeListener: () => ({ remove: () => {} }),
}));

const check = jest.mocked(Updates.checkForUpdateAsync);
const fetchUpdate = jest.mocked(Updates.fetchUpdateAsync);
const restart = jest.mocked(restartApp);

const offer = (runtimeVersion: string, mandatory = 'false') =>
  ({
    isAvailable: true,
    manifest: { runtimeVersion, metadata: { label: 'v7', mandatory, description: 'Faster lists' } },
  }) as unknown as Updates.UpdateCheckResult;

/**
 * The two modes differ, so a restart shows which one the package's mandatory flag chose.
 */
const later = { installMode: InstallMode.NextRestart, mandatoryInstallMode: InstallMode.AtOnce };

async function statusesOf(options = later) {
  const statuses: SyncStatus[] = [];
  await synchroniseUpdate(options, { onStatus: (status) => statuses.push(status) });
  return statuses;
}

const { CheckingForUpdate, DownloadingPackage, InstallingUpdate, UpdateInstalled, UpToDate, UnknownError } =
  SyncStatus;

beforeEach(() => {
  // The client answers nothing while the app is being developed.
  Object.assign(globalThis, { __DEV__: false });
  // Clears the calls but keeps the answers that were set, so the download's answer is set anew
  // after the test that makes it reject.
  jest.clearAllMocks();
  fetchUpdate.mockResolvedValue({ isNew: true } as Updates.UpdateFetchResult);
});
afterAll(() => Object.assign(globalThis, { __DEV__: true }));

test('an offered package is installed, and one with a bad signature is an unknown error', async () => {
  check.mockResolvedValue(offer('1.0.0'));
  expect(await checkForUpdate()).toEqual({
    label: 'v7',
    appVersion: '1.0.0',
    isMandatory: false,
    description: 'Faster lists',
  });
  const upToInstalled = [CheckingForUpdate, DownloadingPackage, InstallingUpdate, UpdateInstalled];
  expect(await statusesOf()).toEqual(upToInstalled);

  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // The failure comes after the download has been announced, so the error takes the place of the
  // two installing statuses.
  fetchUpdate.mockRejectedValue(new Error('Code signature validation failed'));
  expect(await statusesOf()).toEqual([CheckingForUpdate, DownloadingPackage, UnknownError]);
  expect(restart).not.toHaveBeenCalled();
});

test('a package for another version of the app is reported, never offered or downloaded', async () => {
  check.mockResolvedValue(offer('2.0.0'));
  const onBinaryVersionMismatch = jest.fn();
  expect(await checkForUpdate()).toBeNull();
  expect(await synchroniseUpdate(later, { onBinaryVersionMismatch })).toBe(UpToDate);
  expect(onBinaryVersionMismatch).toHaveBeenCalledWith(expect.objectContaining({ appVersion: '2.0.0' }));
  expect(fetchUpdate).not.toHaveBeenCalled();
});

test('an installed package waits for the restart: it is neither offered nor downloaded again', async () => {
  const waiting = offer('1.0.0');
  // A package counts as installed by its manifest's id, which a plain `offer` lacks, so this test
  // adds one.
  Object.assign(waiting.manifest!, { id: 'seven' });
  check.mockResolvedValue(waiting);
  fetchUpdate.mockResolvedValue({ isNew: true, manifest: waiting.manifest } as Updates.UpdateFetchResult);
  await statusesOf();
  expect(await checkForUpdate()).toBeNull();
  expect(await statusesOf()).toEqual([CheckingForUpdate, UpdateInstalled]);
  expect(fetchUpdate).toHaveBeenCalledTimes(1);
});

test('a mandatory package restarts the app at once, but not while restarts are disallowed', async () => {
  check.mockResolvedValue(offer('1.0.0', 'true'));
  disallowRestart();
  await statusesOf();
  expect(restart).not.toHaveBeenCalled();
  // The restart that was held back is made up for here and its flag cleared, so the second call
  // has nothing left to do.
  allowRestart();
  expect(restart).toHaveBeenCalledTimes(1);
  allowRestart();
  expect(restart).toHaveBeenCalledTimes(1);
});
