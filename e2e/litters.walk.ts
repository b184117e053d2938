/*
 * Follows litters from their birth to the archive or to deletion, starting each time from a sorted
 * list. One litter is entered by choosing its parents, the other from a breeding that was already
 * planned. The walks find their own litter again by the ID they typed, and look at the requests
 * where the screen alone would not tell enough.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

async function openList(visitor: Visitor) {
  await visitor.press('Litter');
  await visitor.sees(/^Litter: /);
  await visitor.press('Sort');
  await visitor.press('Age (desc)');
  // Waits until the sorting choices are closed, so that the next press reaches the list.
  await visitor.missesNow('Sort By');
}

walk(
  'A birth is recorded, corrected, and leaves the list of the barn',
  async ({ visitor, sent }) => {
    await openList(visitor);
    await visitor.press('Add');
    await visitor.press('Doe');
    await visitor.press(/^Daisy : /);
    await visitor.press('Save Selection');
    await visitor.press('Buck');
    await visitor.press(/^Boone : /);
    await visitor.press('Save Selection');
    await visitor.type('Litter ID', 'SPRING');
    await visitor.type('# Live Kits', '6');
    await visitor.press('Save');
    await visitor.reads('Litter save successfully');
    await visitor.press('No');
    await visitor.sees('Litter: SPRING');

    await visitor.press('Menu of litter SPRING');
    await visitor.press('Edit');
    await visitor.type('Cage', 'Z9');
    await visitor.press('Save');
    await visitor.reads('Litter save successfully');
    // The pattern takes in the method as well, so the earlier POST that created the litter is not
    // mistaken for the correction.
    assert.equal(sent(/^PUT admin.litters/)[0]?.cage, 'Z9');

    await visitor.press('Menu of litter SPRING');
    await visitor.press('Archive');
    await visitor.sees('Do you want to archive this litter?');
    await visitor.press('Yes');
    await visitor.missesNow('Litter: SPRING');
    await visitor.press('Inactive');
    await visitor.sees('Litter: SPRING');

    await visitor.search('SPRING');
    await visitor.press('Kits');
    // 1703 does not match SPRING, so its menu shows that the search typed for litters does not
    // narrow the kits.
    await visitor.control('Menu of 1703').waitFor();
    await visitor.press('Litter');
    await visitor.sees('Litter: SPRING');
    // Coming back from Kits must leave the litters' search as it was, both in its field and in the
    // list.
    assert.equal(await visitor.field(/^Search$/).inputValue(), 'SPRING');
    await visitor.press('Clear search');
    await visitor.sees('Litter: 25');
  },
  { isSignedIn: true },
);

walk(
  'The litter of a breeding is born, and marked litters are deleted together',
  async ({ visitor, sent }) => {
    await openList(visitor);
    await visitor.press('Add');
    await visitor.press('Choose an existing breeding pair');
    await visitor.press('Breeders');
    // Takes a pair by the form of its label, two digits at the start and ' & ' further on, so that
    // no names have to be fixed here.
    await visitor.press(/^\d\d.* & /);
    await visitor.sees('Check and count the nest');
    await visitor.type('Litter ID', 'PLANNED');
    await visitor.type('# Live Kits', '7');
    await visitor.type('# Dead Kits', '1');
    await visitor.press('Save');
    await visitor.reads('Litter save successfully');
    await visitor.press('No');
    await visitor.sees('Litter: PLANNED');

    // Holding the row marks it, and the deletion of marked litters is then offered.
    await visitor.hold('Litter: PLANNED');
    await visitor.press('Delete the marked litters');
    await visitor.press('Delete');
    await visitor.reads('Litters deleted successfully');
    await visitor.missesNow('Litter: PLANNED');
    // The marked litters must go in one request to the address for several, even when only one is
    // marked.
    assert.equal(sent('DELETE admin/litters/multiple').length, 1);
  },
  { isSignedIn: true, size: 'tablet' },
);
