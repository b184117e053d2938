/*
 * Takes cages through what can happen to them as a whole, and checks the result in the list of
 * cages. The first walk weighs, sells, culls and butchers in cage B7, where each step builds on
 * the weight that the former one left. The second renames two marked cages at once and then
 * deletes them.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

async function openCages(visitor: Visitor) {
  await visitor.press('Litter');
  await visitor.press('Cages');
  await visitor.sees('Cage # B7');
}

/**
 * Each record starts from the cage's menu, so the list of cages has to be in front. The heading
 * that is awaited contains the chosen entry, as in 'Record Cage Sell'.
 */
async function record(visitor: Visitor, what: 'Weight' | 'Sell' | 'Butcher') {
  await visitor.press('Menu of Cage # B7');
  await visitor.press(what);
  await visitor.sees(`Record Cage ${what}`);
}

walk(
  'The kits of a cage are weighed together, sold, culled and butchered',
  async ({ visitor, sent }) => {
    await openCages(visitor);
    await record(visitor, 'Weight');
    await visitor.press('Entire Cage');
    await visitor.type('Pounds (lbs)', '17');
    await visitor.type('Ounces (oz)', '8');
    await visitor.press('Save');
    await visitor.reads('Weight saved successfully');
    await visitor.sees('Combined Weight: 17 lbs 8 oz');

    await record(visitor, 'Sell');
    await visitor.type(/^Price of/, '25');
    await visitor.type('Transfer To', 'demo@quillmere.test');
    await visitor.press('Save');
    await visitor.reads('Failed to Transferrable mail');
    // The refused address must not lead to a sale. The form stays open with its price, so only the
    // address is typed again.
    assert.equal(sent(/cages\/\d+\/sell/).length, 0);
    await visitor.type('Transfer To', 'neighbour@quillmere.test');
    await visitor.press('Save');
    await visitor.reads('sell save the successfully');
    // 17 lbs 8 oz are 280 oz, and 14 lbs are 224 oz. The sale takes 56 oz, a fifth of the whole,
    // and the cull below takes 56 oz again, which leaves 168 oz or 10 lbs 8 oz.
    await visitor.sees('Combined Weight: 14 lbs');

    await visitor.press('Kits of cage B7');
    await visitor.press('Menu of 2103');
    await visitor.press('Cull');
    await visitor.press('Yes');
    await visitor.missesNow('Do you want to cull');
    await visitor.press('Back');
    await visitor.sees('Combined Weight: 10 lbs 8 oz');

    await record(visitor, 'Butcher');
    await visitor.press('Entire Cage');
    await visitor.type('Value($)', '60');
    await visitor.press('Save');
    await visitor.reads('Butcher save the successfully');
    await visitor.missesNow('Cage # B7');
  },
  { isSignedIn: true },
);

walk(
  'Marked cages get one name and are deleted together',
  async ({ visitor }) => {
    await openCages(visitor);
    // Holding the first cage starts the marking, after which a plain press marks the second one.
    await visitor.hold('Cage # B7');
    await visitor.press('Cage # C6');
    await visitor.press('Edit the marked cages');
    await visitor.sees('2 cages');
    await visitor.type('Name', 'A1');
    await visitor.press('Save');
    await visitor.reads('Cage save successfully');
    await visitor.missesNow('Cage # B7');

    await visitor.hold('Cage # A1');
    await visitor.press('Delete the marked cages');
    await visitor.press('Delete');
    await visitor.reads('Kits deleted successfully');
    // Both cages bear this name by now, so the wait fails if either of them stays in sight.
    await visitor.missesNow('Cage # A1');
  },
  { isSignedIn: true, size: 'tablet' },
);
