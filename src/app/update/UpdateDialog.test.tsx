/*
 * Runs the whole dialog, with its real flow and card, against a mocked platform. Each test sets
 * what the check and the synchronisation answer, renders, lets timers run with `settle`, then
 * presses buttons by their text. Fake timers drive the animations and the simulated download, so
 * nothing appears or leaves until time is advanced.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { openExternal } from '#/platform/openExternal';
import { restartApp } from '#/platform/restart';
import { StoreVersionChecker } from '#/platform/StoreVersionChecker';
import { checkForUpdate, InstallMode, SyncStatus, synchroniseUpdate } from '#/platform/updates';

import { UpdateDialog } from './UpdateDialog';

jest.mock('#/platform/restart', () => ({ restartApp: jest.fn() }));
jest.mock('#/platform/openExternal', () => ({ openExternal: jest.fn(), canOpenExternal: async () => true }));
jest.mock('#/platform/StoreVersionChecker', () => ({
  StoreVersionChecker: { needsUpdate: jest.fn(), storeAddress: async () => 'https://store.example/app' },
}));
// The constants stay real, so that statuses and install modes compare as they do in the app; only
// the calls are replaced.
jest.mock('#/platform/updates', () => ({
  ...jest.requireActual('#/platform/updateTypes'),
  checkForUpdate: jest.fn(),
  synchroniseUpdate: jest.fn(),
  runningPackage: async () => null,
  allowRestart: () => {},
  disallowRestart: () => {},
}));

const check = jest.mocked(checkForUpdate);
const synchronise = jest.mocked(synchroniseUpdate);
/**
 * The label "v7" is what the card shows as "(7)".
 */
const offered = { label: 'v7', appVersion: '1.0.0', isMandatory: false, description: 'Faster lists' };

/**
 * Set when the dialog subscribes to `AppState`, so it can be called only after a render with
 * `isCheckOnResume`.
 */
let comeBack: () => Promise<void>;

/** Long enough for every animation and for the look at other windows. */
async function settle() {
  // React draws at the end of each `act`, and what it draws starts the next timer.
  for (let step = 0; step < 4; step++) await act(() => jest.advanceTimersByTimeAsync(600));
}

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets calls but keeps implementations, so what one test makes `synchronise` do lasts until
  // another replaces it. That is also why `check` gets its answer anew below.
  jest.clearAllMocks();
  check.mockResolvedValue(offered);
  // Catches the listener, so a test can bring the app to the foreground itself.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    comeBack = async () => {
      listener('active');
      await settle();
    };
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
});
afterEach(() => jest.useRealTimers());

test('an update is downloaded, installed and started', async () => {
  // Reports one part of four, which must read "25.00%", then holds the download open for 5
  // seconds.
  synchronise.mockImplementation(async (_, { onStatus, onProgress } = {}) => {
    onStatus?.(SyncStatus.DownloadingPackage);
    onProgress?.(1, 4);
    await new Promise((resolve) => setTimeout(resolve, 5000));
    onStatus?.(SyncStatus.UpdateInstalled);
    return SyncStatus.UpdateInstalled;
  });
  render(<UpdateDialog isCheckOnResume />);
  await settle();
  screen.getByText('Version 1.0.0 (7)');
  screen.getByText('Faster lists');
  fireEvent.press(screen.getByText('Update now'));
  // One `settle` advances 4 times 600 ms, so after 2.4 seconds the download is still running; the
  // two below bring it to 7.2 seconds, past its end.
  await settle();
  screen.getByText('25.00%');
  screen.getByText('Downloading package.');
  await settle();
  await settle();
  expect(synchronise).toHaveBeenCalledTimes(1);
  // Installing must not restart the app by itself, as the user is still to be asked.
  expect(synchronise.mock.calls[0]?.[0]).toMatchObject({ installMode: InstallMode.NextRestart });
  fireEvent.press(screen.getByText('Restart now'));
  expect(restartApp).toHaveBeenCalled();
});

test('put off, it is not offered again when the app comes back', async () => {
  // Only the first check finds nothing; the next one falls back to the package from `beforeEach`.
  check.mockResolvedValueOnce(null);
  render(<UpdateDialog isCheckOnResume />);
  await settle();
  expect(screen.queryByText('Update later')).toBeNull();
  await comeBack();
  fireEvent.press(screen.getByText('Update later'));
  await settle();
  await comeBack();
  expect(screen.queryByText('Update later')).toBeNull();
  // Once at the start and once at the first return. After putting off, the flow stops before it
  // asks the server.
  expect(check).toHaveBeenCalledTimes(2);
});

test.each([
  ['the store has the version that the package needs', true],
  ['the store has nothing newer', false],
])('%s', async (_, isNeeded) => {
  jest.mocked(StoreVersionChecker.needsUpdate).mockResolvedValue({ isNeeded, latestVersion: '2.0.0' });
  synchronise.mockImplementation(async (_options, { onStatus, onBinaryVersionMismatch } = {}) => {
    // When the store has nothing newer the flow checks for packages again, and finding the same
    // one would bring the card back.
    check.mockResolvedValue(null);
    onBinaryVersionMismatch?.({ ...offered, appVersion: '2.0.0' });
    // Comes before the store has answered, so the card has begun to leave when the way to the
    // store turns it round.
    onStatus?.(SyncStatus.UpToDate);
    return SyncStatus.UpToDate;
  });
  render(<UpdateDialog storeAppID="com.quillmere.app" />);
  await settle();
  fireEvent.press(screen.getByText('Update now'));
  await settle();
  if (!isNeeded) return expect(screen.queryByText('Update now')).toBeNull();
  // An update from the store is mandatory unless the options say otherwise.
  expect(screen.queryByText('Update later')).toBeNull();
  fireEvent.press(screen.getByText('Update now'));
  await settle();
  expect(openExternal).toHaveBeenCalledWith('https://store.example/app');
  // Opening the store doesn't close the card.
  screen.getByText('Please update to the newest version.');
});

test('a silent update shows nothing', async () => {
  const onDidCheckUpdate = jest.fn();
  render(<UpdateDialog isSilentUpdate onDidCheckUpdate={onDidCheckUpdate} />);
  await settle();
  expect(synchronise.mock.calls[0]?.[0]).toMatchObject({ installMode: InstallMode.AtOnce });
  expect(screen.queryByText('Update Available !')).toBeNull();
  // A package was found, and `settle` ends far short of the 30 seconds after which a silent check
  // is reported.
  expect(onDidCheckUpdate).not.toHaveBeenCalled();
});
