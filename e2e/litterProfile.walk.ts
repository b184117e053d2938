/*
 * Works from the profile of a single litter: kits are sold, butchered, restored and added there,
 * and a litter is archived and brought back. The first walk also reads the bodies of the requests,
 * since the prices worked out for each kit are checked there. Its steps depend on each other,
 * because the kits sold first must be left out of the butchering.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

async function choose(visitor: Visitor, entry: string) {
  await visitor.press('Litter menu');
  await visitor.pressInDialog(entry);
}

walk(
  'Two kits of a litter are sold, and the others butchered together',
  async ({ visitor, sent, answered, settled }) => {
    await visitor.press('Litter');
    await visitor.press('Sort');
    await visitor.press('Age (desc)');
    await visitor.press('Litter: 22');
    await visitor.sees('SURVIVAL RATE');

    await choose(visitor, 'Sell');
    await visitor.type('Price of 2201', '20');
    // The comma is typed on purpose: the request must carry '25.50' with a point.
    await visitor.type('Price of 2202', '25,50');
    await visitor.press('Sold to');
    await visitor.press(/neighbour@quillmere.test/);
    await visitor.press('Save');
    await visitor.reads('All Litter kit sold successfully');
    // The cast only names the fields that are read here; nothing checks the body's shape at run
    // time.
    const sale = sent('/sell').at(-1) as { transfer_to: string; kits: { sale_value: string | null }[] };
    assert.equal(sale.transfer_to, 'neighbour@quillmere.test');
    // The sale lists all five kits, and those left without a price carry null instead of being
    // left out.
    assert.deepEqual(
      sale.kits.map(({ sale_value }) => sale_value),
      ['20', '25.50', null, null, null],
    );

    await choose(visitor, 'Butcher');
    await visitor.press('Entire litter at once');
    // The value is for the whole litter and is shared among the kits that are left: 30 / 3 = 10
    // each for 2203 to 2205. The two sold kits must not appear.
    await visitor.type('Value($)', '30');
    await visitor.press('Save');
    await visitor.missesNow('Butcher Litter');
    await answered('kits/butch');
    await settled();
    const { kits } = sent('kits/butch').at(-1) as { kits: { given_id: string; butcher_value: number }[] };
    assert.deepEqual(
      kits.map(({ given_id, butcher_value }) => [given_id, butcher_value]),
      [
        ['2203', 10],
        ['2204', 10],
        ['2205', 10],
      ],
    );

    await choose(visitor, 'UndoButcher');
    await visitor.press('Yes');
    await visitor.missesNow('Do you want to undo butcher 22?');
    await answered(/butch.undo/);
    await settled();
    await choose(visitor, 'Add Kit');
    await visitor.type('Name', 'Latecomer');
    await visitor.press('Add');
    // The litter already has 2201 to 2205, so the next number is 2206.
    await visitor.sees('Latecomer : 2206');
  },
  { isSignedIn: true },
);

walk(
  'A doe has her litters with her, the archived ones apart',
  async ({ visitor }) => {
    await visitor.press('Breeder');
    await visitor.search('misty');
    await visitor.press('Misty');
    await visitor.press('Litters');
    await visitor.press('Menu of litter 23');
    await visitor.pressInDialog('Archive');
    await visitor.press('Yes');
    await visitor.missesNow('Litter 23');

    await visitor.press('Archived');
    await visitor.press('Litter 23');
    await visitor.sees('Litter Profile');
    await choose(visitor, 'UnArchive');
    await visitor.press('Unarchive');
    await visitor.missesNow('Confirmation');
    await visitor.press('Back');
    // Back leads to the Archived list, where the litter must be gone now that it is no longer
    // archived.
    await visitor.missesNow('Litter 23');
  },
  { isSignedIn: true, size: 'tablet' },
);
