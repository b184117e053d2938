import { availableProviders, signInWith } from './socialSignIn';

const mockFacebook = { logOut: jest.fn(), logInWithPermissions: jest.fn() };
const mockFacebookToken = jest.fn();
const mockGoogle = {
  configure: jest.fn(),
  hasPlayServices: jest.fn(),
  signOut: jest.fn(),
  signIn: jest.fn(),
  getTokens: jest.fn(),
};
const mockApple = jest.fn();

jest.mock('./buildSettings', () => ({ buildSettings: { facebookAppId: '1', googleIosClientId: 'ios' } }));
jest.mock('react-native-fbsdk-next', () => ({
  Settings: { initializeSDK: jest.fn() },
  LoginManager: mockFacebook,
  AccessToken: { getCurrentAccessToken: mockFacebookToken },
}));
jest.mock('@react-native-google-signin/google-signin', () => ({ GoogleSignin: mockGoogle }));
jest.mock('expo-apple-authentication', () => ({ AppleAuthenticationScope: {}, signInAsync: mockApple }));

/** The SDKs remember who signed in last, so each must sign out before it asks. */
const asksAnew = (forget: jest.Mock, ask: jest.Mock) =>
  (forget.mock.invocationCallOrder[0] ?? Infinity) < (ask.mock.invocationCallOrder[0] ?? 0);

const cancelled = { outcome: 'cancelled' };
const failed = { outcome: 'failed' };

test('each provider gives the token that the server takes', async () => {
  expect(availableProviders()).toEqual(['apple', 'facebook', 'google']);

  mockFacebook.logInWithPermissions.mockResolvedValue({ isCancelled: false });
  mockFacebookToken.mockResolvedValue({ accessToken: 'facebook token' });
  expect(await signInWith('facebook')).toEqual({ outcome: 'token', token: 'facebook token' });
  expect(asksAnew(mockFacebook.logOut, mockFacebook.logInWithPermissions)).toBe(true);

  mockGoogle.signIn.mockResolvedValue({ type: 'success', data: {} });
  mockGoogle.getTokens.mockResolvedValue({ idToken: 'never this one', accessToken: 'google token' });
  expect(await signInWith('google')).toEqual({ outcome: 'token', token: 'google token' });
  expect(asksAnew(mockGoogle.signOut, mockGoogle.signIn)).toBe(true);

  mockApple.mockResolvedValue({ identityToken: 'apple token', authorizationCode: 'code' });
  expect(await signInWith('apple')).toEqual({
    outcome: 'token',
    token: 'apple token',
    authorizationCode: 'code',
  });
});

test('a cancel is told apart from a failure', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});

  mockFacebook.logInWithPermissions.mockResolvedValueOnce({ isCancelled: true });
  expect(await signInWith('facebook')).toEqual(cancelled);
  mockFacebookToken.mockResolvedValueOnce(null);
  expect(await signInWith('facebook')).toEqual(failed);

  mockGoogle.signIn.mockResolvedValueOnce({ type: 'cancelled', data: null });
  expect(await signInWith('google')).toEqual(cancelled);
  mockGoogle.signIn.mockRejectedValueOnce(new Error('No network'));
  expect(await signInWith('google')).toEqual(failed);

  mockApple.mockRejectedValueOnce(Object.assign(new Error(), { code: 'ERR_REQUEST_CANCELED' }));
  expect(await signInWith('apple')).toEqual(cancelled);
  mockApple.mockResolvedValueOnce({ identityToken: null, authorizationCode: 'code' });
  expect(await signInWith('apple')).toEqual(failed);
});
