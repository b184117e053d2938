/*
 * Runs sign-in, registration and sign-out against a real store, with HTTP, alerts, push, files and
 * the secure store mocked. The table in server decides each reply; a test adjusts it where needed,
 * dispatches an action and then looks at the state, the alerts, the pages opened or what remains
 * on the device. Every test starts after clearAsync with a new store and the usual replies.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { configureStore } from '@reduxjs/toolkit';

import type { SignupBody } from '#/api/auth/SignupBody';
import { clearAsync, getFCMToken, setBreedersList, setFCMToken } from '#/api/LocalCache';
import type { Task } from '#/api/tasks/Task';
import { storeSettings } from '#/core/settings/currentSettings';
import type { User } from '#/core/settings/UserSettings';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { addToQueue } from '#/offline/addToQueue';
import { OFFLINETYPE } from '#/offline/OfflineQueueJob';
import { showAlert } from '#/platform/alert';
import { forgetFiles } from '#/platform/files';
import { clearCookies, platformFetch } from '#/platform/http';
import { AppReducer } from '#/state/AppReducer';
import { AuthActions } from './AuthActions';

/**
 * Jest moves the mock factories above the imports and lets them refer only to outer variables
 * whose names begin with mock. The map stays readable here, so a test can see which secrets are
 * left.
 */
const mockSecrets = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockSecrets.get(key) ?? null,
  setItemAsync: async (key: string, text: string) => void mockSecrets.set(key, text),
  deleteItemAsync: async (key: string) => void mockSecrets.delete(key),
}));
jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/http', () => ({
  platformFetch: jest.fn(),
  signInCookie: (answer: Response) => answer.headers.get('set-cookie'),
  clearCookies: jest.fn(async () => {}),
}));
jest.mock('#/platform/files', () => ({ forgetFiles: jest.fn(async () => {}) }));
jest.mock('#/platform/push', () => ({
  isPushPermitted: async () => true,
  registerForPush: async () => {},
  pushToken: async () => 'push token',
  onPushTokenChange: () => () => {},
  deletePushToken: async () => {},
}));

const ann = { id: 7, email: 'ann@barn.example', currency: 'EUR' } as User;
const bob = { id: 8, email: 'bob@barn.example', currency: 'USD' } as User;

type Reply = [status: number, body: unknown] | 'offline';

/** What the server answers at each address; anything else is refused. */
let server: Record<string, Reply>;

const fetchMock = jest.mocked(platformFetch);
/**
 * Takes off everything up to /server/ and the query: '/server/mobile/logout?a=1' becomes
 * 'mobile/logout', the form in which the server table has its keys.
 */
const pathOf = (address: string) => address.replace(/^.*?\/server\/|\?.*/g, '');
const asked = () => fetchMock.mock.calls.map(([address]) => pathOf(address));

function replyTo(address: string): Response {
  const reply = server[pathOf(address)] ?? [422, {}];
  // Thrown inside an async mock, this becomes a rejected promise, as with a fetch that finds no
  // network.
  if (reply === 'offline') throw new Error('Network request failed');
  const headers = { 'content-type': 'application/json', 'set-cookie': 'session=new; path=/' };
  return new Response(JSON.stringify(reply[1]), { status: reply[0], headers });
}

const settings = 'admin/users/settings/getDataCurrent';
const registration = 'api/mobile/register';

const navigation = { resetTo: jest.fn() };
const open = () => navigation.resetTo.mock.calls.flat();
const alerts = () => jest.mocked(showAlert).mock.calls.map(([{ title, message }]) => `${title}: ${message}`);
/** Past the writes that the device gets a little later, and the requests that nobody waits for. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 700));
/**
 * Reads every key, so that a leftover shows up even if no test names it.
 */
const device = async () => Object.fromEntries(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));

const newStore = () => configureStore({ reducer: AppReducer });
let store: ReturnType<typeof newStore>;
const logIn = (email = ann.email) =>
  store.dispatch(AuthActions.loginUser({ navigation, email, password: 'carrots' }));

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Set again for each test, since clearing the mocks keeps the implementations and one test puts
  // in its own.
  fetchMock.mockImplementation(async (address) => replyTo(address));
  server = {
    login: [200, { success: true }],
    [registration]: [200, { success: true }],
    [settings]: [200, { user: ann, features: [] }],
    'admin/mobile/device/register': [200, { success: true }],
    'mobile/logout': [200, { success: true }],
  };
  await clearAsync();
  store = newStore();
});

test('a sign-in leaves nothing of before on the device but the work that is still to be sent', async () => {
  const task = { id: 5, name: 'Nest box' } as Task;
  // The same user signs in again, then another one. Both times the device holds ann's settings, an
  // old token, a breeders list and a queued deletion beforehand.
  for (const newcomer of [ann, bob]) {
    await clearAsync();
    await storeSettings({ user: ann });
    await TokenStorage.setAccessToken('session=old');
    await setBreedersList({ bucks: [], does: [] } as never);
    await addToQueue('', OFFLINETYPE.TASKDELETE, task, task.id);
    server[settings] = [200, { user: newcomer }];
    await logIn(newcomer.email);
    await settle();

    const { queue_history4, user_settings, breeders } = await device();
    // The job keeps its owner 7 even after bob, with id 8, has signed in.
    expect(JSON.parse(queue_history4 ?? '[]')).toMatchObject([{ owner: ann.id }]);
    expect(JSON.parse(user_settings ?? '')).toEqual({ user: newcomer });
    // The server table has no entry for the breeders list, so a request for it is refused and
    // cannot fill the key again.
    expect(breeders).toBeUndefined();
    // The cookie came as 'session=new; path=/'; just the part before the semicolon is kept.
    expect(await TokenStorage.getAccessToken()).toBe('session=new');
    expect(await getFCMToken()).toBe('push token');
  }
  expect(clearCookies).toHaveBeenCalledTimes(2);
  expect(open()).toEqual(['RootPageNew', 'RootPageNew']);
});

const offline =
  'Unable to connect to the internet. Please check your network connection and try again later.';

// A case names the replies that differ from the usual ones and the expected error; undefined means
// that the sign-in succeeds. Without a network the login gets a worded message, while the settings
// pass on the text of the thrown error.
test.each<[string, Record<string, Reply>, string | undefined]>([
  ['a wrong password', { login: [422, { success: false, message: 'Wrong' }] }, 'Wrong'],
  ['an unknown address', { login: [422, { success: false, email: ['Unknown'] }] }, 'Unknown'],
  [
    'a refusal without words',
    { login: [422, { success: false }] },
    'The server refused this account. Please check your entries and try again.',
  ],
  ['a device that is signed in already', { login: [200, { message: 'Authorized' }] }, undefined],
  ['no network', { login: 'offline' }, offline],
  ['settings that do not come', { [settings]: 'offline' }, 'Network request failed'],
  [
    'settings without an account',
    { [settings]: [200, {}] },
    "We couldn't load your account. Please try again.",
  ],
])('signing in with %s', async (_name, replies, failure) => {
  Object.assign(server, replies);
  // Typed into the state first, to see that a failure keeps the email but clears the password, and
  // a success clears both.
  store.dispatch(AuthActions.emailChanged(ann.email));
  store.dispatch(AuthActions.passwordChanged('carrots'));
  await logIn();
  const email = failure ? ann.email : '';
  const state = { email, password: '', responseError: failure ?? '', isLoading: false };
  expect(store.getState().auth).toEqual(state);
  expect(open()).toEqual(failure ? [] : ['RootPageNew']);
  // What the client tells of it comes a moment later.
  await new Promise((resolve) => setTimeout(resolve));
});

describe('registering', () => {
  const register = () => store.dispatch(AuthActions.signupUser({ navigation, user: {} as SignupBody }));
  beforeEach(() => {
    // The outer beforeEach has run by now, so the storage was cleared under real timers before the
    // clock is held.
    jest.useFakeTimers();
    // emailConfirmation is left out, which is why it is still empty in the expected state.
    for (const prop of ['name', 'email', 'password', 'passwordConfirmation'] as const)
      store.dispatch(AuthActions.signupFormUpdate({ prop, value: 'typed' }));
  });

  // Without this the later tests would wait in settle for a timer that never fires.
  afterEach(() => jest.useRealTimers());

  test.each<[string, Record<string, Reply>, string, string[]]>([
    [
      'a taken address',
      { [registration]: [422, { email: ['Taken.'], message: 'No' }] },
      'Taken.',
      ['Registration failed: No'],
    ],
    ['no network', { [registration]: 'offline' }, '', [`Register Failed: ${offline}`]],
    [
      'settings without an account',
      { [settings]: [200, {}] },
      '',
      ["Failed: We couldn't load your account. Please try again."],
    ],
  ])('with %s leaves the form as it was, but for the passwords', async (_name, replies, emailError, told) => {
    Object.assign(server, replies);
    await register();
    expect(store.getState().signup).toEqual({
      name: 'typed',
      email: 'typed',
      emailConfirmation: '',
      password: '',
      passwordConfirmation: '',
      isLoading: false,
      emailError,
      passwordError: '',
    });
    // An alert may come with a delay, so two seconds of the held clock pass before the alerts are
    // read.
    await jest.advanceTimersByTimeAsync(2000);
    expect(alerts()).toEqual(told);
    expect(open()).toEqual([]);
  });

  test('leads into the new account', async () => {
    await register();
    expect(open()).toEqual(['RootPageNew']);
    expect(store.getState().signup).toMatchObject({ name: '', email: '' });
    // The whole list in order: the account is registered before its settings are asked for, and
    // nothing else has gone out by then.
    expect(asked()).toEqual([registration, settings]);
  });
});

describe('signing out', () => {
  const signOut = () => store.dispatch(AuthActions.signoutFromUser(navigation));

  test('leaves nothing of the account on the device, whatever still comes from the server', async () => {
    let answerLate = () => {};
    // The breeders list is held back until answerLate is called, so that its reply arrives after
    // the sign-out and could write to storage that was already cleared.
    fetchMock.mockImplementation(async (address) => {
      if (address.includes('breeders/getList'))
        await new Promise<void>((resolve) => {
          answerLate = resolve;
        });
      return replyTo(address);
    });
    server['admin/breeders/getList'] = [200, { bucks: [{ id: 1 }], does: [] }];
    await logIn();
    await settle();
    await signOut();
    answerLate();
    await settle();
    expect(await device()).toEqual({});
    expect([...mockSecrets]).toEqual([]);
    expect(forgetFiles).toHaveBeenCalledTimes(1);
    expect(open()).toEqual(['RootPageNew', 'AuthPage']);
  });

  test('does not end while the server refuses', async () => {
    await setFCMToken('push token');
    // Status 200 with success false still counts as a refusal: the token stays and no page is
    // opened.
    server['mobile/logout'] = [200, { success: false, message: 'Not now' }];
    await signOut();
    expect(alerts()).toEqual(['Logout: Not now']);
    expect(await getFCMToken()).toBe('push token');
    expect(open()).toEqual([]);
  });
});
