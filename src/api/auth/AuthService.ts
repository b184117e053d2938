import type { Outcome } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { ApiService, type SignInAnswer } from '#/core/requests/ApiService';
import { path, post } from '#/core/requests/endpoints';
import { isNetworkFailure } from '#/core/requests/isNetworkFailure';
import { apiBaseUri } from '#/platform/buildSettings';
import { deviceFacts } from '#/platform/device';
import type { SocialProvider } from '#/platform/socialSignIn';
import type { SignupBody } from './SignupBody';

/** The client shows no alerts for these requests. The user reads the message of the error. */
async function signIn(address: string, body: object): Promise<SignInAnswer> {
  try {
    return await ApiService.authUserRequest(apiBaseUri + address, body);
  } catch (cause) {
    const text = isNetworkFailure(cause)
      ? 'Unable to connect to the internet. Please check your network connection and try again later.'
      : 'The server did not answer as expected. Please try again later.';
    throw new Error(text, { cause });
  }
}

/** A refused account gives an empty record. The alert waits until the provider's window has closed. */
async function socialSignIn(body: object): Promise<Partial<SignInAnswer>> {
  const answer = await signIn('auth/social-login', body);
  if (answer.success) return answer;
  setTimeout(() => {
    const message = "We couldn't find any account associated with this email address.";
    AppAlert.show(answer.error ?? 'Login Error', message, 'long');
  }, 1000);
  return {};
}

/** The ways into an account. These requests alone read the sign-in cookie. */
export const AuthService = {
  login: (email: string, password: string) =>
    signIn('login', { email, password, remember: 1, ...deviceFacts() }),
  signup: (registration: SignupBody) => signIn('api/mobile/register', registration),
  socialLogin: (token: string, provider: SocialProvider) =>
    socialSignIn({ access_token: token, provider, ...deviceFacts() }),
  socialAppleLogin: (token: string, provider: 'apple') => socialSignIn({ access_token: token, provider }),
  /** Ends the push messages to this device, which its push token names. */
  logout: (pushToken: string) => post<Outcome>('mobile/logout', { device_id: pushToken }),
  forgotPassword: (email: string) => post<Outcome>('api/reset-password', { email }),
  socialConnect: (token: string, provider: SocialProvider) =>
    post<Outcome>(path`admin/add/social-account?provider=${provider}`, { access_token: token }),
};
