import { AuthService } from '#/api/auth/AuthService';
import { AppAlert } from '#/core/alerts';
import { TokenStorage } from '#/core/storage/TokenStorage';
import type { SocialProvider } from '#/platform/socialSignIn';
import { registerPush } from '#/state/session/registerPush';
import { accountMissing, startSession } from '#/state/session/startSession';

const noAccount = "We couldn't find any account associated with this email address.";

/** The message waits until the provider's window and the overlay have gone: iOS shows none before. */
function alertLater(title: string | undefined, message: string) {
  setTimeout(() => AppAlert.show(title || 'Login Error', message, 'long'), 1000);
}

const messageOf = (error: unknown) => (error instanceof Error ? error.message : '');

/** Exchanges a provider's token for a session. Resolves with whether the breeder is in; if not, they are told why. */
export async function signInWithSocialMedia(
  token: string,
  provider: SocialProvider,
  appleCode?: string,
): Promise<boolean> {
  let accessToken: string | undefined;
  try {
    const answer = await (provider === 'apple'
      ? AuthService.socialAppleLogin(token, provider)
      : AuthService.socialLogin(token, provider));
    accessToken = answer.accessToken;
  } catch (error) {
    alertLater('Request Error', messageOf(error) || 'Login Error');
  }
  if (!accessToken) return false;

  try {
    if (await startSession(accessToken, { appleCode })) {
      void registerPush({ onlyIfNone: false });
      return true;
    }
    alertLater(undefined, accountMissing);
  } catch (error) {
    alertLater(messageOf(error), noAccount);
  }
  TokenStorage.removeAccessToken();
  TokenStorage.removeAuthorizationCode();
  return false;
}
