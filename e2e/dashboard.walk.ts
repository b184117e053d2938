/*
 * Checks the home screen: its figures and posts, the ways that lead from it to other screens, and
 * what it still shows after a restart. The second walk switches to an empty farm, which is
 * recognized by its count of 0 does. The third signs in to another account and answers its
 * announcements, which must not return.
 */
import { strict as assert } from 'node:assert';

import { walk } from './harness/walk';

walk(
  'The home screen tells how the rabbitry does and leads into it',
  async ({ visitor, rabbitry }) => {
    await visitor.sees(/^\d+ Does$/);
    await visitor.sees(/^\$ [\d.]+ Income$/);
    await visitor.sees('Weaning without worry');
    // A request that should not happen can't be awaited, so pictures further down get 300 ms in
    // which they would give themselves away.
    await visitor.pause(300);
    const pictures = rabbitry.requests.filter(({ path }) => path.startsWith('media/'));
    assert.ok(pictures.length <= 1, 'Only the first post is in sight, and no other picture is fetched');

    // This message's link leads into a tab that has never been opened.
    await visitor.press('Design your own');
    await visitor.sees('Cage Cards');
    await visitor.press('Back');
    await visitor.sees('Account Settings');

    await visitor.press('Dashboard');
    await visitor.press('Add');
    await visitor.press('Add Task');
    await visitor.sees('Create Task');
    await visitor.press('Cancel');

    // What the device knows stands there before the server answers.
    rabbitry.fail({ match: 'admin/reports/statistics', hang: true, times: 1 });
    await visitor.restart();
    // The request for the statistics hangs, so this count has to come from what the device has
    // kept.
    await visitor.sees(/^\d+ Does$/);
    await visitor.press('Active Breeders');
    await visitor.sees('Acorn');
  },
  { isSignedIn: true },
);

walk(
  'The home screen leads to another farm, which is there after a restart too',
  async ({ visitor }) => {
    await visitor.press('Select farm');
    await visitor.press('Meadow Barn');
    await visitor.sees('Do you want to switch to "Meadow Barn"?');
    await visitor.press('Yes');
    await visitor.sees(/^0 Does$/);
    await visitor.restart();
    // The pattern is anchored at both ends, so '10 Does' wouldn't pass for the empty farm.
    await visitor.sees(/^0 Does$/);
    await visitor.press('Add');
    await visitor.press('Birth');
    await visitor.sees('Please create a breeding before recording a birth.');
  },
  { isSignedIn: true },
);

walk('An announcement is read once, and a new feature comes when it is wanted', async ({ visitor }) => {
  // The walk has no `isSignedIn` option, because it needs this account instead of the usual one.
  await visitor.signIn({ email: 'neighbour@quillmere.test', password: 'rabbits' });
  await visitor.sees('Barn day');
  await visitor.press('OK');
  await visitor.sees('Congrats! You have been selected to try out a new feature.');
  await visitor.press('Accept');
  await visitor.missesNow(/^Congrats!/);
  await visitor.restart();
  // The count has to be there first. On a page that is still blank the announcement would be
  // missing as well, and the next line would prove nothing.
  await visitor.sees(/^1 Does$/);
  await visitor.missesNow('Barn day');
});
