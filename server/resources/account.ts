/*
 * Handlers that read and change the account object in place, by pushing to its lists or assigning
 * filtered ones. Deleting the account is the one change made to the world's list instead.
 * Referrals go into a single list from two routes, and the credit is worked out from that list's
 * length on reading, so it is stored nowhere.
 */
import type { Routes } from '../http/router';
import { flag, text } from '../records/values';

/** What belongs to the signed-in user in person: devices, social accounts, referrals and news. */
export const accountRoutes: Routes = {
  'POST admin/mobile/device/register': ({ account, body }) => {
    // The devices are a set, so registering the same device again adds nothing.
    account.devices.add(text(body.device_id));
    return { success: true };
  },

  'POST admin/add/social-account': ({ account, world, query, body }) => {
    const provider = text(query.get('provider'));
    if (!body.access_token) return { success: false, message: 'The access token is missing.' };
    // Drops an earlier link to the same provider first, which keeps one social account per
    // provider.
    account.socials = account.socials.filter((social) => social.provider !== provider);
    account.socials.push({ id: world.nextId(), avatar: '', username: account.user.name, provider });
    return { success: true };
  },
  'GET admin/user/socials': ({ account, format }) => ({
    social_accounts: account.socials.map((social) => ({
      ...social,
      avatar: format.address(social.avatar || 'media/breeders/default.jpg'),
    })),
  }),
  'DELETE admin/user/socials/:id': ({ account, params }) => {
    // Path parameters are text, so the numeric id is turned into text for the comparison.
    account.socials = account.socials.filter(({ id }) => String(id) !== params.id);
    return { success: true };
  },

  'DELETE auth/data-delete': ({ world, account }) => {
    // Cuts the account out of the existing array, so whoever holds that array sees the change.
    world.accounts.splice(world.accounts.indexOf(account), 1);
    return { success: true };
  },

  'GET admin/users/referrals': ({ account, format }) => ({
    referrals: account.referrals.map((referral) => ({ ...referral, updated: format.day(referral.updated) })),
    referrals_credit: account.referrals.length * 5,
    referred_by: account.referredBy,
  }),
  'POST admin/users/referrals': ({ account, body, format }) => {
    const email = text(body.email);
    account.referrals.push({ name: email, email, status: 'Invited', updated: format.today });
    return { success: true };
  },
  'PUT admin/users/referrer/dry': ({ world, account, body }) =>
    world.accountOf(text(body.email)) && text(body.email) !== account.email
      ? { success: true }
      : { email: ['No account uses this e-mail address.'] },
  'PUT admin/users/referrer': ({ account, body }) => {
    account.referredBy = text(body.email);
    return { success: true };
  },
  'POST referrals/email': ({ account, body, format }) => {
    // Writes the same kind of referral as the route above, but reads the address from `email_to`.
    const email = text(body.email_to);
    account.referrals.push({ name: email, email, status: 'Invited', updated: format.today });
    return { success: true };
  },

  'POST admin/features/:id/opt-in': ({ account, params, body }) => {
    // The feature stops being pending whether it was accepted or declined; only accepting also
    // makes it active below.
    account.pendingFeatures = account.pendingFeatures.filter(({ id }) => String(id) !== params.id);
    const feature = account.features.find(({ key }) => key === body.key);
    if (feature && flag(body.is_accept)) feature.status = 'active';
    return { success: true };
  },
  'GET admin/broadcast/active/mobile': ({ account }) => ({
    broadcast: account.announcements,
    pending_features: account.pendingFeatures,
  }),
  'DELETE admin/broadcast/active/:id': ({ account, params }) => {
    account.announcements = account.announcements.filter(({ id }) => String(id) !== params.id);
    return { success: true };
  },
};
