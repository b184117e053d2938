/*
 * Runs a doe and a buck through the actions of their profile pages. `openProfile` goes in from the
 * list and `choose` picks from the profile's menu. Archiving and selling lead back to the list,
 * where the breeder must be gone, while weighing and butchering stay on the profile. The requests
 * are checked where the screen can't show what was or wasn't sent.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

async function openProfile(visitor: Visitor, name: string) {
  await visitor.press(name);
  // These words belong to the profile, so seeing them means that the page has opened.
  await visitor.sees('KITS TO DATE');
}

/** The profile below the menu shows some of the same words. */
async function choose(visitor: Visitor, entry: string) {
  await visitor.press('Breeder menu');
  await visitor.pressInDialog(entry);
}

walk(
  'A doe is looked up, weighed, archived and brought back from her profile',
  async ({ visitor, sent }) => {
    await visitor.press('Breeder');
    await openProfile(visitor, 'Acorn');
    await visitor.sees('9 lbs 3 oz');
    await visitor.sees('Finch');

    await choose(visitor, 'Weight');
    await visitor.type('Pounds (lbs)', '10');
    await visitor.press('Add');
    await visitor.press('Save');
    await visitor.reads('Breeder Updated Successfully');
    await visitor.sees('10 lbs');

    await choose(visitor, 'Archive');
    await visitor.press('No');
    await visitor.sees('KITS TO DATE');
    // Declining must send nothing at all, not merely leave the profile open.
    assert.equal(sent('/archive').length, 0);

    await choose(visitor, 'Archive');
    await visitor.answer('Yes');
    await visitor.reads('Acorn has been marked as archive.');
    await visitor.missesNow('Acorn');

    // An archived breeder has moved to the other tab and has to be opened from there.
    await visitor.press('Inactive');
    await openProfile(visitor, 'Acorn');
    await choose(visitor, 'UnArchive');
    await visitor.answer('Unarchive');
    await visitor.reads('Acorn has been marked as unarchive.');
    await visitor.sees('Acorn');
  },
  { isSignedIn: true },
);

walk(
  'A buck gets a new photo, is butchered by mistake and sold in the end',
  async ({ visitor, rabbitry, sent }) => {
    await visitor.press('Breeder');
    await openProfile(visitor, 'Boone');
    await visitor.press(/^View all rabbit photos/);
    await visitor.pickFile('Add photo');
    // The first upload is refused once; the second press must work with the photo already picked.
    rabbitry.fail({ match: 'image-host', status: 400, body: {} });
    await visitor.press('Upload');
    await visitor.reads('Failed to save breeder');
    await visitor.press('Upload');
    await visitor.reads('Breeder Updated Successfully');
    const saved = sent(/^PUT/).at(-1);
    const [main, ...others] = saved?.images as { path: string }[];
    // The new photo leads the list and is also the breeder's `image`. One older photo stays behind
    // it, and the name travels along unchanged.
    assert.deepEqual([main, others.length, saved?.name], [saved?.image, 1, 'Boone']);
    assert.match(main?.path ?? '', /uploads/);

    await choose(visitor, 'Butcher');
    await visitor.press('SAVE');
    await visitor.reads('Boone has been butchered.');
    await visitor.sees(/^Butchered \(/);
    // A butchered buck stays on his profile, so it can be undone there; the mark must then
    // disappear.
    await choose(visitor, 'Undo Butchered');
    await visitor.missesNow(/^Butchered \(/);

    await choose(visitor, 'Sell');
    await visitor.type('Sale Price', '45');
    await visitor.press('Mark as Sold');
    await visitor.answer('Confirm');
    await visitor.reads('Boone has been sold.');
    await visitor.missesNow('Boone');
    // Without a buyer the sale is one request, `sold`, and no transfer follows.
    assert.deepEqual([sent('/sold')[0]?.sold, sent('/transfer').length], [true, 0]);
  },
  { isSignedIn: true, size: 'tablet' },
);
