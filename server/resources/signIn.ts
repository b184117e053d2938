import { Reply } from '../http/Reply';
import type { Call, OpenRoutes, Routes } from '../http/router';
import { newAccount } from '../records/newAccount';
import { flag, text } from '../records/values';
import type { Account } from '../records/World';

export const sessionCookie = 'quillmere_session';

const month = 60 * 60 * 24 * 30;
const cookie = (session: string, age = month) => ({
  'set-cookie': `${sessionCookie}=${session}; Path=/; Max-Age=${age}; HttpOnly; SameSite=Lax`,
});

const signedIn = ({ world }: Call, account: Account) =>
  new Reply(200, { success: true, message: 'Authorized' }, cookie(world.openSession(account)));

/** Refusals set a cookie as well, one that opens nothing: the app takes an answer without any for a failure. */
const turnedAway = (answer: object) => new Reply(422, { success: false, ...answer }, cookie('guest'));

function register(call: Call) {
  const { world, body } = call;
  const [name, email, password] = [text(body.name), text(body.email), text(body.password)];
  const problems = {
    ...(!name.trim() && { name: 'The name field is required.' }),
    ...(!/^\S+@\S+\.\S+$/.test(email) && { email: 'The email must be a valid email address.' }),
    ...(email !== body.email_confirmation && { email: 'The email confirmation does not match.' }),
    ...(world.accountOf(email) && { email: 'The email has already been taken.' }),
    ...(password.length < 6 && { password: 'The password must be at least 6 characters.' }),
    ...(password !== body.password_confirmation && { password: 'The password confirmation does not match.' }),
  };
  const [first] = Object.values(problems);
  if (first) return turnedAway({ message: first, ...problems });
  return signedIn(call, newAccount(world, { name, email, password }));
}

export const signInRoutes: OpenRoutes = {
  'POST login': (call) => {
    const account = call.world.accountOf(text(call.body.email));
    if (account && account.password === call.body.password) return signedIn(call, account);
    return turnedAway({ message: 'These credentials do not match our records.' });
  },

  'POST api/mobile/register': register,

  // No provider can be asked here: a token stands for the account whose e-mail address it contains.
  'POST auth/social-login': (call) => {
    const token = text(call.body.access_token).toLowerCase();
    const account = call.world.accounts.find(({ email }) => token.includes(email.toLowerCase()));
    return account ? signedIn(call, account) : turnedAway({ message: 'No account uses this sign-in.' });
  },

  'POST api/reset-password': ({ world, body }) =>
    world.accountOf(text(body.email))
      ? { success: true, message: 'We have e-mailed your password reset link!' }
      : { success: false, message: "We can't find a user with that e-mail address." },

  'POST mobile/logout': ({ world, session, body }) => {
    const account = session && world.sessions.get(session);
    if (account) account.devices.delete(text(body.device_id));
    if (session) world.sessions.delete(session);
    return new Reply(200, { success: true }, cookie('', 0));
  },
};

export const accountRoutes: Routes = {
  'POST admin/mobile/device/register': ({ account, body }) => {
    account.devices.add(text(body.device_id));
    return { success: true };
  },

  'POST admin/add/social-account': ({ account, world, query, body }) => {
    const provider = text(query.get('provider'));
    if (!body.access_token) return { success: false, message: 'The access token is missing.' };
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
    account.socials = account.socials.filter(({ id }) => String(id) !== params.id);
    return { success: true };
  },

  'DELETE auth/data-delete': ({ world, account }) => {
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
    const email = text(body.email_to);
    account.referrals.push({ name: email, email, status: 'Invited', updated: format.today });
    return { success: true };
  },

  'POST admin/features/:id/opt-in': ({ account, params, body }) => {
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
