/*
 * Changes the account's settings and then, in a walk of its own, deletes the account. Both walks
 * look at what is left on the device as well as at the screen: no password after a change, and no
 * address after a deletion.
 */
import { strict as assert } from 'node:assert';

import { walk } from './harness/walk';

walk(
  'The account changes its currency, its name and its password',
  async ({ visitor, sent }) => {
    await visitor.press('More');
    await visitor.press('General');
    await visitor.press(/^Currency/);
    await visitor.press('Euro');
    await visitor.press('Save');
    await visitor.reads('Rabbitry information save successfully.');

    await visitor.press('Account Settings');
    await visitor.type('Name', 'Maren Oakley');
    await visitor.press('Save');
    await visitor.reads('Your settings have been saved.');
    await visitor.press('Change Password');
    // A wrong password first, which the server refuses. That is the 422 this walk expects.
    await visitor.type('Old Password', 'carrots');
    await visitor.type('New Password', 'hay and oats');
    await visitor.type('Confirm Password', 'hay and oats');
    await visitor.press('Save');
    await visitor.sees('Old password is not correct.');
    // Only the old password is typed again, so the form has to keep the new one and its
    // confirmation after the refusal.
    await visitor.type('Old Password', 'rabbits');
    await visitor.press('Save');
    await visitor.reads('Your password has been changed successfully!');
    assert.ok(!(await visitor.stored()).includes('hay and oats'), 'No password stays on the device');

    // The later saves have not brought the old currency back.
    await visitor.press('Dashboard');
    await visitor.sees(/^€ [\d.]+ Income$/);
    // One for the currency, one for the name and two for the password, as the refused attempt
    // counts too.
    assert.equal(sent('/settings').length, 4);
  },
  { isSignedIn: true, expectedErrors: /422/ },
);

walk(
  'Who deletes the account leaves nothing of it on the device',
  async ({ visitor, rabbitry, sent }) => {
    // A list is still being fetched for later, and would hear that nobody is signed in any more.
    const list = /^GET admin.litters.getList/;
    // Counted before the restart, so the loop below can tell a new request from earlier ones.
    const before = sent(list).length;
    rabbitry.fail({ match: 'GET admin/litters/getList', delay: 6000, times: 9 });
    // A second longer than the list's delay, so the list's answer falls due while the logout is
    // still waiting.
    rabbitry.fail({ match: 'POST mobile/logout', delay: 7000 });
    await visitor.restart();
    await visitor.press('More');
    await visitor.press('Delete My Data');
    await visitor.press('Confrim Account Deletion');
    await visitor.press(/^I have reviewed/);
    // Deletion must not begin before the list was asked for, or nothing would be under way when
    // the account goes.
    while (sent(list).length === before) await visitor.pause(50);
    await visitor.press('Delete and Logout');
    await visitor.sees('Register');
    // The late answer must not bring up a message on the screen of somebody who has just left.
    assert.ok(!(await visitor.hasMessage()));
    assert.ok(!(await visitor.stored()).includes('demo@quillmere.test'));
    await visitor.press('Login');
    await visitor.type('Email Address', 'demo@quillmere.test');
    await visitor.type('Password', 'rabbits');
    await visitor.press('Login');
    // The password was right before, so the refusal shows that the account is gone from the server
    // too.
    await visitor.sees('These credentials do not match our records.');
  },
  { isSignedIn: true },
);
