/*
 * Answers login, registration, social sign-in, password reset and logout. The two outcomes of
 * signing in are shared: signedIn opens a session in the world and hands its key to the client as
 * a cookie, while turnedAway refuses with status 422. Logout removes that session again and ends
 * the cookie.
 */
import { Reply } from '../http/Reply';
import type { Call, OpenRoutes } from '../http/router';
import { newAccount } from '../records/newAccount';
import { isAddress, text } from '../records/values';
import type { Account } from '../records/World';

export const sessionCookie = 'quillmere_session';

/**
 * In seconds, as Max-Age counts them: 60 * 60 * 24 * 30 = 2592000.
 */
const month = 60 * 60 * 24 * 30;
const cookie = (session: string, age = month) => ({
  'set-cookie': `${sessionCookie}=${session}; Path=/; Max-Age=${age}; HttpOnly; SameSite=Lax`,
});

const signedIn = ({ world }: Call, account: Account) =>
  new Reply(200, { success: true, message: 'Authorized' }, cookie(world.openSession(account)));

/** A refusal sets a cookie as well, which opens no session: the app takes an answer without a cookie for a failure. */
const turnedAway = (answer: object) => new Reply(422, { success: false, ...answer }, cookie('guest'));

function register(call: Call) {
  const { world, body } = call;
  const [name, email, password] = [text(body.name), text(body.email), text(body.password)];
  // A failed check spreads one entry, a passed one nothing. Checks under the same key overwrite
  // each other, so the last failing one wins: a malformed, unregistered address that also differs
  // from its confirmation is reported as not matching.
  const problems = {
    ...(!name.trim() && { name: 'The name field is required.' }),
    ...(!isAddress(email) && { email: 'The email must be a valid email address.' }),
    ...(email !== body.email_confirmation && { email: 'The email confirmation does not match.' }),
    ...(world.accountOf(email) && { email: 'The email has already been taken.' }),
    ...(password.length < 6 && { password: 'The password must be at least 6 characters.' }),
    ...(password !== body.password_confirmation && { password: 'The password confirmation does not match.' }),
  };
  // Keys keep the place of their first insertion, so the headline message follows the order name,
  // email, password.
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
    // The account is reached through the session, so this lookup must come before the session is
    // deleted.
    const account = session && world.sessions.get(session);
    if (account) account.devices.delete(text(body.device_id));
    if (session) world.sessions.delete(session);
    // Max-Age=0 makes the browser drop the cookie at once.
    return new Reply(200, { success: true }, cookie('', 0));
  },
};
