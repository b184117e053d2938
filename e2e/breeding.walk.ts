/*
 * Follows a breeding from the plan to the reported litter, first with a server that answers and
 * then with the network cut. Both walks drive the visitor through the screens and compare what the
 * app says with the requests that `sent` lists. The order of the steps matters: the plan has to
 * exist before the check, and the check opens the birth form.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

/**
 * An option starts with the name and a colon, so 'Boone' becomes /^Boone : / and a longer name
 * that merely contains it is passed over. The wait at the end keeps the next press from meeting
 * the selection while it is still open.
 */
async function chooseParent(visitor: Visitor, field: RegExp, name: string) {
  await visitor.press(field);
  await visitor.choose(new RegExp(`^${name} : `));
  await visitor.press('Save Selection');
  await visitor.missesNow('Save Selection');
}

walk(
  'A doe is bred, and her litter is found at the pregnancy check',
  async ({ visitor, sent, answered }) => {
    await visitor.press('Breeder');
    await visitor.press('Clementine');
    await visitor.sees('KITS TO DATE');
    await visitor.press('Tasks');
    await visitor.sees('No tasks yet!');
    await visitor.press('Breeder menu');
    await visitor.press('Breed');
    await visitor.press('Breeding has already occurred');
    await visitor.sees('Put in nest box');
    await visitor.press('SAVE');
    await visitor.sees('The buck field is required.');
    await chooseParent(visitor, /^Buck/, 'Boone');
    await visitor.press('SAVE');
    await visitor.reads('Breeding has been scheduled.');
    // Without a plan this would be undefined, which strict equality tells apart from false, so a
    // request that was never made fails here too.
    assert.equal(sent('makeBreedPlan')[0]?.is_future_breeding, false);
    await visitor.sees('Put in nest box');

    await visitor.press('Pregnancy check');
    await visitor.press('Birth');
    await visitor.press('Save');
    await visitor.reads('Pregnancy check update successfully');
    await visitor.press('Yes');
    await visitor.sees('Report Birth');
    // The litter's ID comes from the server.
    await answered(/users.nextLitterId/);
    await visitor.type('#Born Live Kits', '7');
    await visitor.type('#Born Dead Kits', '0');
    await visitor.press('SAVE');
    await visitor.reads('Litter added successfully');
    const [report] = sent('POST admin/litters');
    // The number arrives as the text that was typed, hence '7' and not 7.
    assert.equal(report?.kits_amount, '7');
    assert.ok(report?.breedplan);
  },
  { isSignedIn: true },
);

walk(
  'A litter that is born without a network is reported when it is back',
  async ({ visitor, sent, settled }) => {
    await visitor.press('Tasks');
    await visitor.sees('Kindle');
    // A list that is lost on its way would say so.
    await settled();
    await visitor.cutNetwork();
    await visitor.press('Kindle');
    await visitor.type('Litter ID', 'Barn-1');
    await visitor.type('#Born Live Kits', '5');
    await visitor.type('#Born Dead Kits', '1');
    await visitor.press('SAVE');
    await visitor.reads('Litter added successfully');
    // The success message has already been shown, yet nothing has been sent: the report waits on
    // the device.
    assert.equal(sent('POST admin/litters').length, 0);

    await visitor.restoreNetwork();
    await visitor.reads('Litter born successfully');
    // Comparing the whole list also catches a repeated report, which would give ['Barn-1',
    // 'Barn-1'].
    assert.deepEqual(
      sent('POST admin/litters').map((report) => report?.given_id),
      ['Barn-1'],
    );
  },
  { isSignedIn: true },
);
