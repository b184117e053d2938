export type SocialProvider = 'facebook' | 'google' | 'apple';

export type SocialSignIn =
  | { outcome: 'token'; token: string; authorizationCode?: string }
  | { outcome: 'cancelled' }
  | { outcome: 'failed' };

/** The providers' kits exist for phones only. */
export function availableProviders(): SocialProvider[] {
  return [];
}

export async function signInWith(_provider: SocialProvider): Promise<SocialSignIn> {
  return { outcome: 'failed' };
}
