import type { SocialProvider, SocialSignIn } from './socialSignIn';

/** The providers' SDKs exist for phones only. */
export function availableProviders(): SocialProvider[] {
  return [];
}

export async function signInWith(_provider: SocialProvider): Promise<SocialSignIn> {
  return { outcome: 'failed' };
}
