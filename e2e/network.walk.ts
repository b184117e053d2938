/*
 * Cuts and restores the network under an open screen and checks what stays readable and what
 * catches up by itself. A second client changes records while the visitor is offline, so that only
 * a fresh request can bring them to the screen. Litters are also opened over a slow or missing
 * connection, to see what the app can show from data it already has.
 */
import { strict as assert } from 'node:assert';

import { walk } from './harness/walk';

/**
 * Month, day and year, with two digits for month and day, so that the task sent below falls on the
 * current day.
 */
const today = new Date().toLocaleDateString('en-US', { year: 'numeric', month: '2-digit', day: '2-digit' });

walk(
  'What is in sight wakes up with the network: the schedule, a list, a record',
  async ({ visitor, other }) => {
    await visitor.press('Tasks');
    await visitor.sees('Trim nails');
    await visitor.cutNetwork();
    await visitor.restart();
    await visitor.reads('Unable to connect to the internet.');
    // The app was started again without a network, so this task can only come from what was kept
    // earlier.
    await visitor.sees('Trim nails');
    assert.equal(await visitor.control('Add').isVisible(), false);
    await other.send('events', { name: 'Mend the roof', date: today, type: 'general' });
    await visitor.restoreNetwork();
    // Nothing is pressed after the network returns; the open schedule has to ask again on its own.
    await visitor.sees('Mend the roof');
    await visitor.control('Add').waitFor();

    await visitor.restart();
    await visitor.press('Breeder');
    await visitor.sees('Acorn');
    await visitor.cutNetwork();
    await other.send('breeders', { name: 'Aaron', tattoo: 'A1', sex: 'buck' });
    await visitor.restoreNetwork();
    await visitor.sees('Aaron');
  },
  { isSignedIn: true },
);

walk(
  'A litter opens from its row at once, without a network too, and asks for its kits beside itself',
  async ({ visitor, rabbitry, sent, answered }) => {
    await visitor.press('Litter');
    await visitor.sees('Litter: 16');
    // The slow answers make sure that the profile below is drawn from the row and not from the
    // server's reply.
    rabbitry.fail({ match: 'GET admin/litters/', times: 9, delay: 2000 });
    await visitor.press('Litter: 16');
    await visitor.sees('SURVIVAL RATE');
    assert.equal(sent(/GET admin.litters.\d+$/).length, 1);
    // The kits must already be asked for while the litter's own answer is held back; if one waited
    // for the other, this count would be 0.
    assert.equal(sent(/GET admin.litters.\d+.getKits$/).length, 1);
    await visitor.sees('1601');
    await visitor.press('Back');
    rabbitry.mend();

    await visitor.cutNetwork();
    await visitor.press('Litter: 17');
    await visitor.reads('Unable to connect to the internet.');
    await visitor.sees('SURVIVAL RATE');
    await visitor.restoreNetwork();
    // The kits come into the profile that was opened offline, without opening it again.
    await visitor.sees('1701');

    // A kit brings its litter in short, and this one was never opened.
    await visitor.press('Back');
    await visitor.press('Kits');
    await visitor.scrollTo('1801');
    await answered(/litters.getList/);
    await visitor.cutNetwork();
    await visitor.press('1801');
    await visitor.dismissMessages();
    await visitor.sees('SURVIVAL RATE');
  },
  { isSignedIn: true },
);

walk(
  'A photo that the line has lost comes when the network is back',
  async ({ visitor }) => {
    const photos = visitor.page.locator('img[src*="/media/"]').filter({ visible: true });
    await visitor.page.route('**/media/**', (route) => route.abort('connectionreset'));
    await visitor.press('Breeder');
    await visitor.sees('Acorn');
    // The locator matches visible photos only, so this waits until none of them is in sight.
    await photos.first().waitFor({ state: 'hidden' });
    await visitor.cutNetwork();
    await visitor.sees('You are currently offline.');
    await visitor.restoreNetwork();
    await photos.first().waitFor();
  },
  { isSignedIn: true, browserOnly: 'Phones keep each photo that was once shown.' },
);
