/*
 * Covers the list of breeders: finding one in a long herd, and the actions of the menu, for a
 * single card or for several marked ones. `openList` waits for Acorn, who is the landmark in these
 * walks: seeing or missing her shows whether a tab, an order, a search or an action has taken
 * effect. Each walk restores or accounts for what it moved before it goes on, because later steps
 * look for the same breeders.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

async function openList(visitor: Visitor) {
  await visitor.press('Breeder');
  await visitor.sees('Acorn');
}

async function openMenu(visitor: Visitor, name: string, entry: string) {
  await visitor.press(`Menu of ${name}`);
  await visitor.press(entry);
}

walk(
  'The herd is found by tab, order and name, and read to its end',
  async ({ visitor }) => {
    await openList(visitor);
    await visitor.press('Inactive');
    await visitor.sees('Acer');
    await visitor.missesNow('Acorn');
    await visitor.press('Active');
    await visitor.sees('Acorn');

    await visitor.press('Sort');
    await visitor.press('Name (desc)');
    // In descending order Acorn falls to the end of the herd, beyond the rows drawn so far, so she
    // must be scrolled to.
    await visitor.missesNow('Acorn');
    await visitor.missesNow('Sort By');
    await visitor.scrollTo('Acorn');

    await visitor.press('Acorn');
    await visitor.sees('Birth Certificate');
    const rows = await visitor.countDrawn(/^ID: /);
    // The list has been read far down by now. Beneath the open profile it must draw fewer than 30
    // rows, or a large herd would slow down the page above it.
    assert.ok(rows < 30, `The covered list draws ${rows} rows`);
    await visitor.press('Back');

    await visitor.search('bartholomew');
    await visitor.sees('Sir Bartholomew Barleycorn of Hollow Oak');
    await visitor.missesNow('Acorn');
    await visitor.missesNow('Claim');
    // It stepped aside while the herd was read.
    await visitor.press('Add');
    await visitor.press('ADD');
    await visitor.press('Back');
    // The search must have outlasted the visit to the editor, or there would be nothing to clear.
    await visitor.press('Clear search');
    await visitor.sees('Wren');
  },
  { isSignedIn: true },
);

walk(
  'Breeders leave the herd and come back, one by one and several together',
  async ({ visitor, sent }) => {
    await openList(visitor);
    await openMenu(visitor, 'Acorn', 'Archive');
    await visitor.answer('Archive');
    await visitor.reads('Acorn has been marked as archived.');
    await visitor.missesNow('Acorn');

    await visitor.press('Inactive');
    // The menu follows the tab: an inactive breeder is offered the way back in place of the
    // archive.
    await openMenu(visitor, 'Acorn', 'UnArchive');
    await visitor.answer('Unarchive');
    await visitor.reads('Acorn has been marked as unarchive.');
    await visitor.press('Active');

    // Another card's menu acts on that breeder alone, whatever is marked.
    await visitor.hold('Acorn');
    await openMenu(visitor, 'Blossom', 'Died');
    await visitor.answer('Died');
    // A death is recorded with its cause, so a second sheet follows the confirmation.
    await visitor.press('Heat');
    await visitor.press('SAVE');
    await visitor.reads('Blossom has been marked as dead.');
    await visitor.missesNow('Blossom');
    // Acorn was marked while Blossom's menu was used, and must not have shared her fate.
    await visitor.sees('Acorn');

    await visitor.hold('Acorn');
    await visitor.hold('Boone');
    await openMenu(visitor, 'the marked breeders', 'Cull');
    await visitor.sees('Cull the following Breeders?');
    await visitor.answer('Cull');
    await visitor.reads('These Breeders has been marked as culled');
    await visitor.missesNow('Boone');
    // Both breeders go in a single request, not one for each.
    assert.equal(sent('multiple/cull').length, 1);
    // With the marked breeders gone nothing is marked any more, and their shared menu has to go
    // too.
    assert.equal(await visitor.control('Menu of the marked breeders').isVisible(), false);
  },
  { isSignedIn: true },
);

walk(
  'A buck is sold to another breeder, and a doe is taken over from one',
  async ({ visitor, sent }) => {
    await openList(visitor);
    await openMenu(visitor, 'Boone', 'Sell');
    // The first try, without a price, must be stopped in the sheet, which stays open for the rest.
    await visitor.press('Mark as Sold');
    await visitor.sees('Sale price is mandatory.');
    await visitor.type('Sale Price', '45');
    await visitor.press('Sold to');
    await visitor.press(/neighbour@quillmere.test/);
    await visitor.press('Mark as Sold');
    await visitor.answer('Confirm');
    await visitor.reads('Boone has been transfered.');
    await visitor.missesNow('Boone');
    assert.equal(sent('/sold')[0]?.value, '45');
    // Naming a buyer adds a transfer to the sale, and it carries the address of the one chosen.
    assert.equal(sent('/transfer')[0]?.email, 'neighbour@quillmere.test');

    await visitor.press('Claim');
    await visitor.missesNow('Claim');
    await visitor.press('Back');
    await visitor.search('pepper');
    // Claiming must have put the doe into the visitor's own herd, where the search finds her with
    // a menu.
    await visitor.control('Menu of Pepper').waitFor();
  },
  { isSignedIn: true },
);

walk(
  'A doe that the server fails to delete stays, and goes at the next try',
  async ({ visitor, rabbitry }) => {
    await openList(visitor);
    // The fault strikes once, so the same steps fail the first time and succeed the second.
    // Finding Acorn's menu again proves that she wasn't taken off the list too early.
    rabbitry.fail({ match: 'DELETE admin/breeders', status: 500, body: {} });
    await openMenu(visitor, 'Acorn', 'Delete');
    await visitor.answer('Delete');
    await visitor.reads('sorry unexpected error occurred');
    await openMenu(visitor, 'Acorn', 'Delete');
    await visitor.answer('Delete');
    await visitor.reads('Acorn has been deleted.');
    await visitor.missesNow('Acorn');
  },
  { isSignedIn: true, size: 'tablet' },
);
