/*
 * Presses the real sign-in buttons while the provider, the server and the alerts are faked, and
 * checks what is left behind: alerts, overlay, navigation and stored tokens. `serve` sets the
 * server's replies and `press` renders, presses and lets time pass, so a test has to set up its
 * replies before it calls `press`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { clearAsync } from '#/api/LocalCache';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { showAlert } from '#/platform/alert';
import { platformFetch } from '#/platform/http';
import { availableProviders, signInWith, type SocialSignIn } from '#/platform/socialSignIn';
import { SocialAuthNew } from './SocialAuthNew';

// The web version stands in, so that tokens are really written and can be read back.
jest.mock('#/platform/secureStore', () => jest.requireActual('#/platform/secureStore.web'));
jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/socialSignIn', () => ({ availableProviders: jest.fn(), signInWith: jest.fn() }));
jest.mock('#/platform/http', () => ({
  platformFetch: jest.fn(),
  signInCookie: (answer: Response) => answer.headers.get('set-cookie'),
}));

const navigation = { resetTo: jest.fn() };
/**
 * A function, because the screen has to be searched anew at each check; the `query` form gives
 * null where `get` would throw.
 */
const overlay = () => screen.queryByLabelText('Please wait');
const noAccount = "We couldn't find any account associated with this email address.";
const user = { id: 7, email: 'ann@barn.example' };

type Reply = [status: number, body: unknown] | 'offline';

function serve(signIn: Reply, settings: Reply) {
  jest.mocked(platformFetch).mockImplementation(async (address) => {
    // Any address without `social-login` gets the settings reply.
    const reply = address.includes('social-login') ? signIn : settings;
    if (reply === 'offline') throw new Error('Network request failed');
    // Refusals carry the cookie too, so the empty token expected after a 422 shows that it was not
    // taken from a refused sign-in.
    const headers = { 'content-type': 'application/json', 'set-cookie': 'session=new; path=/' };
    return new Response(JSON.stringify(reply[1]), { status: reply[0], headers });
  });
}

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // `clearAllMocks` forgets calls but not return values, and the last test leaves an empty list
  // behind.
  jest.mocked(availableProviders).mockReturnValue(['apple', 'facebook', 'google']);
  await clearAsync();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

async function press(label: string) {
  render(<SocialAuthNew disabled={false} navigation={navigation} />);
  await act(async () => fireEvent.press(screen.getByText(label)));
  await act(() => jest.advanceTimersByTimeAsync(2000));
}

const token: SocialSignIn = { outcome: 'token', token: 'provider token', authorizationCode: 'code' };
const accepted: Reply = [200, { success: true }];

// Each row breaks one step and lets the rest succeed. After a cancelled or failed provider the
// server would accept and deliver a user, so only the provider's outcome can keep the breeder out.
test.each<[string, SocialSignIn, Reply, Reply, string[]]>([
  ['is cancelled', { outcome: 'cancelled' }, accepted, [200, { user }], []],
  ['fails', { outcome: 'failed' }, accepted, [200, { user }], []],
  [
    'is unknown to the server',
    token,
    [422, { message: 'Unknown' }],
    [200, { user }],
    [`Unknown: ${noAccount}`],
  ],
  [
    'cannot reach the server',
    token,
    'offline',
    [200, { user }],
    [expect.stringMatching(/^Request Error: Unable to connect to the internet/)],
  ],
  [
    'leads to no account',
    token,
    accepted,
    [200, {}],
    ["Login Error: We couldn't load your account. Please try again."],
  ],
])('a sign-in that %s leaves the breeder outside', async (_name, provider, signIn, settings, told) => {
  jest.mocked(signInWith).mockResolvedValue(provider);
  serve(signIn, settings);
  await press('Sign in with Apple');
  // Compares the whole list, so a second alert fails the test as much as a missing one.
  expect(jest.mocked(showAlert).mock.calls.map(([{ title, message }]) => `${title}: ${message}`)).toEqual(
    told,
  );
  expect(overlay()).toBeNull();
  expect(navigation.resetTo).not.toHaveBeenCalled();
  // Matters most in the last row, where the sign-in was accepted and only then no user came:
  // nothing may remain of it.
  expect(await Promise.all([TokenStorage.getAccessToken(), TokenStorage.getAuthorizationCode()])).toEqual([
    '',
    '',
  ]);
});

test('an accepted sign-in opens the app, and keeps what deleting an Apple account will need', async () => {
  jest.mocked(signInWith).mockResolvedValue(token);
  serve(accepted, [200, { user }]);
  await press('Sign in with Apple');
  expect(navigation.resetTo).toHaveBeenCalledWith('RootPageNew');
  // The cookie is stored without its attributes: `session=new; path=/` becomes `session=new`.
  expect(await TokenStorage.getAccessToken()).toBe('session=new');
  expect(await TokenStorage.getAuthorizationCode()).toBe('code');
});

test('only what this build and system have is offered', () => {
  jest.mocked(availableProviders).mockReturnValue(['google']);
  render(<SocialAuthNew disabled={false} navigation={navigation} />);
  expect(screen.getAllByRole('button')).toHaveLength(1);
  jest.mocked(availableProviders).mockReturnValue([]);
  screen.rerender(<SocialAuthNew disabled={false} navigation={navigation} />);
  // Without a provider nothing at all is rendered, not even an empty container.
  expect(screen.toJSON()).toBeNull();
});
