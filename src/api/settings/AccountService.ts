import type { Id, Outcome } from '#/api/records';
import { del, get, path, post, put } from '#/core/requests/endpoints';
import type { ReferralSummary } from './ReferralSummary';
import type { SocialAccount } from './SocialAccount';

/** Referrals, linked social accounts and the end of an account. */
export const AccountService = {
  inviteEmail: (body: { email_to: string; email_message: string }) => post('referrals/email', body),
  getReferrals: () => get<ReferralSummary>('admin/users/referrals'),
  /** Only asks whether the address could be the referrer's: `email` holds the messages of a refusal. */
  dryReferrer: (email: string) => put<{ email?: string[] }>('admin/users/referrer/dry', { email }),
  referrer: (email: string) => put('admin/users/referrer', { email }),
  addReferral: (email: string) => post('admin/users/referrals', { email }),
  getSocials: () => get<{ social_accounts?: SocialAccount[] }>('admin/user/socials'),
  deleteSocial: (id: Id) => del(path`admin/user/socials/${id}`),
  deleteAccount: (code: string) => del<Outcome>(path`auth/data-delete?authorization_code=${code}`),
};
