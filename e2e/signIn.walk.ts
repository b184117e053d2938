/*
 * Takes a visitor into an account and out of it again: registration with its refusals, login, the
 * end of a session, logout and the request for a new password. Each walk is one chain of steps on
 * a single screen, so a step relies on the fields and the page that the steps before it have left.
 * Where an account ends or changes, the walks also read back what the device has stored, since the
 * screen alone wouldn't show what remains there.
 */
import { strict as assert } from 'node:assert';

import { walk } from './harness/walk';

const neighbour = { email: 'neighbour@quillmere.test', password: 'rabbits' };

walk('A breeder registers, after everything was wrong once', async ({ visitor }) => {
  await visitor.press('Register');
  await visitor.press('Sign up');
  await visitor.sees('Please enter full name');
  await visitor.sees('Please enter an email address');
  await visitor.sees('Please enter a password');

  await visitor.type('Full Name', 'Ann Barn');
  // What was typed is kept, so nobody is asked.
  await visitor.goBack();
  await visitor.press('Register');
  assert.equal(await visitor.field('Full Name').inputValue(), 'Ann Barn');
  await visitor.type(/^Email$/, 'ann@barn.example');
  // Differs from the address above by one capital letter, and a mismatch is expected all the same:
  // the confirmation is compared with regard to case.
  await visitor.type('Email Confirmation', 'Ann@barn.example');
  await visitor.type(/^Password$/, 'hay');
  await visitor.type('Password Confirmation', 'straw');
  await visitor.press('Sign up');
  await visitor.sees('The email confirmation does not match');
  await visitor.sees('The password confirmation does not match');

  // With both confirmations matching, the length is what remains to be refused: "hay" has 3
  // characters where 6 are needed.
  await visitor.type('Email Confirmation', 'ann@barn.example');
  await visitor.type('Password Confirmation', 'hay');
  await visitor.press('Sign up');
  await visitor.sees('The password must be at least 6 characters.');
  // A message says it too.
  await visitor.dismissMessages();

  // Six characters, the shortest password that the message above allows.
  await visitor.type(/^Password$/, 'clover');
  await visitor.type('Password Confirmation', 'clover');
  await visitor.pressEnter();
  await visitor.sees('Dashboard');
});

walk(
  'A wrong password is told, the right one lasts until the session ends',
  async ({ visitor, rabbitry, settled }) => {
    await visitor.press('Login');
    // As a keyboard completes it.
    await visitor.type('Email Address', `${rabbitry.demoAccount.email} `);
    await visitor.type('Password', 'carrots');
    await visitor.pressEnter();
    await visitor.reads('These credentials do not match our records.');
    // The address isn't typed again, so the space at its end takes part in the successful attempt
    // too.
    await visitor.type('Password', rabbitry.demoAccount.password);
    await visitor.pressEnter();
    await visitor.sees('Dashboard');
    await visitor.restart();
    await visitor.sees('Dashboard');

    // A request that is still under way would find out before the next start does.
    await visitor.sees('Latest Blog Posts');
    await settled();
    // Takes the session away while the records stay on the device, so the next start has to find
    // out for itself.
    await visitor.clearCookies();
    await visitor.restart();
    await visitor.sees('everything in your rabbitry');
    await visitor.reads('Current Session Expired.');
    // A second account signs in where the first has been. The device must then hold the new
    // address and no trace of the former one.
    await visitor.signIn(neighbour);
    const device = await visitor.stored();
    assert.match(device, new RegExp(neighbour.email));
    assert.doesNotMatch(device, new RegExp(rabbitry.demoAccount.email));
  },
);

walk(
  'Who logs out leaves nothing of the account on the device',
  async ({ visitor, rabbitry }) => {
    // The home screen has all it asked for.
    await visitor.sees('Latest Blog Posts');
    await visitor.press('More');
    await visitor.sees('LOG OUT');
    await visitor.cutNetwork();
    await visitor.sees('You are currently offline.');
    await visitor.dismissMessages();
    await visitor.press('LOG OUT');
    await visitor.reads('Unable to connect to the internet.');
    // A logout that didn't get through must leave the account in place, so its address is still
    // stored.
    assert.match(await visitor.stored(), new RegExp(rabbitry.demoAccount.email));

    await visitor.restoreNetwork();
    await visitor.press('LOG OUT');
    await visitor.sees('everything in your rabbitry');
    assert.equal(await visitor.stored(), '');
    assert.deepEqual(await visitor.cookies(), []);
    await visitor.restart();
    await visitor.sees('everything in your rabbitry');
  },
  { isSignedIn: true },
);

walk(
  'Who forgot the password asks for a new one',
  async ({ visitor, rabbitry }) => {
    await visitor.press('Login');
    await visitor.press('Forgot your password?');
    await visitor.type('Email Address', 'nobody@barn.example');
    await visitor.cutNetwork();
    // The same address meets two different refusals: first the missing connection, then, with the
    // network back, the unknown account.
    await visitor.press('Send');
    await visitor.reads('No internet connection found. Check your connection or try again.');
    await visitor.restoreNetwork();
    await visitor.press('Send');
    await visitor.reads("We can't find a user with that e-mail address.");
    await visitor.type('Email Address', rabbitry.demoAccount.email);
    await visitor.press('Send');
    await visitor.reads('We have e-mailed your password reset link!');
    await visitor.sees('LOGIN NOW');
  },
  { size: 'tablet' },
);
