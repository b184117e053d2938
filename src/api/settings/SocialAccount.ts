import type { SocialProvider } from '#/platform/socialSignIn';

/** A social sign-in linked to the account. */
export type SocialAccount = {
  id: number;
  avatar?: string | null;
  username: string;
  provider: SocialProvider;
};
