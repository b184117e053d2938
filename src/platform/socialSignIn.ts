import { buildSettings } from './buildSettings';
import { isAndroid } from './device';
import { serviceOff } from './serviceOff';

export type SocialProvider = 'facebook' | 'google' | 'apple';

/** `authorizationCode` comes from Apple alone. */
export type SocialSignIn =
  | { outcome: 'token'; token: string; authorizationCode?: string }
  | { outcome: 'cancelled' }
  | { outcome: 'failed' };

const { facebookAppId, googleWebClientId, googleIosClientId } = buildSettings;

const isAvailable: Record<SocialProvider, boolean> = {
  facebook: Boolean(facebookAppId),
  google: Boolean(isAndroid ? googleWebClientId : googleIosClientId),
  apple: !isAndroid,
};

/** The providers whose keys are set and which this system has. */
export function availableProviders(): SocialProvider[] {
  return (['apple', 'facebook', 'google'] as const).filter((provider) => isAvailable[provider]);
}

/** Runs the provider's own sign-in. Never rejects, and logs no token. */
export async function signInWith(provider: SocialProvider): Promise<SocialSignIn> {
  if (!isAvailable[provider]) {
    serviceOff(`Sign-in with ${provider}`);
    return { outcome: 'failed' };
  }
  try {
    const signIn = { facebook: signInWithFacebook, google: signInWithGoogle, apple: signInWithApple }[
      provider
    ];
    return await signIn();
  } catch (error) {
    if (error instanceof Error && 'code' in error && error.code === 'ERR_REQUEST_CANCELED')
      return { outcome: 'cancelled' };
    console.warn(`Sign-in with ${provider} failed`, error);
    return { outcome: 'failed' };
  }
}

// The SDKs are loaded at their first use: one whose key isn't set has no native part in the app.

async function signInWithFacebook(): Promise<SocialSignIn> {
  const { AccessToken, LoginManager, Settings } = await import('react-native-fbsdk-next');
  Settings.initializeSDK();
  // On iOS, Facebook's SDK gives a token that servers accept only if the user allows tracking.
  if (!isAndroid) await (await import('expo-tracking-transparency')).requestTrackingPermissionsAsync();
  LoginManager.logOut();
  const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
  if (isCancelled) return { outcome: 'cancelled' };
  return tokenOf((await AccessToken.getCurrentAccessToken())?.accessToken);
}

async function signInWithGoogle(): Promise<SocialSignIn> {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure({ webClientId: googleWebClientId, iosClientId: googleIosClientId });
  await GoogleSignin.hasPlayServices();
  // Otherwise Android would sign in the last account without asking, whoever holds the phone now.
  await GoogleSignin.signOut();
  const { type } = await GoogleSignin.signIn();
  if (type === 'cancelled') return { outcome: 'cancelled' };
  return tokenOf((await GoogleSignin.getTokens()).accessToken);
}

async function signInWithApple(): Promise<SocialSignIn> {
  const apple = await import('expo-apple-authentication');
  const { EMAIL, FULL_NAME } = apple.AppleAuthenticationScope;
  const account = await apple.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
  const signIn = tokenOf(account.identityToken);
  return signIn.outcome === 'token'
    ? { ...signIn, authorizationCode: account.authorizationCode ?? undefined }
    : signIn;
}

function tokenOf(token: string | null | undefined): SocialSignIn {
  return token ? { outcome: 'token', token } : { outcome: 'failed' };
}
