/*
 * Takes kits through sale, transfer, death, revival and fostering, and checks both what the screen
 * shows and which requests went out. Each walk starts with openKits and picks entries from a kit's
 * menu. The first two follow kits by number or name through filters and litters. The third
 * measures positions on the page itself, so it runs in a browser only.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

async function openKits(visitor: Visitor) {
  await visitor.press('Litter');
  await visitor.press('Kits');
  // Returns only when a known kit has its menu, so callers can press into the list at once.
  await visitor.control('Menu of 1703').waitFor();
}

async function choose(visitor: Visitor, kit: string, entry: string) {
  await visitor.press(`Menu of ${kit}`);
  // Behind the menu stand tabs of the same names.
  await visitor.pressInDialog(entry);
}

walk(
  'A kit is weighed, sold to another breeder, and comes back',
  async ({ visitor, sent }) => {
    await openKits(visitor);
    await choose(visitor, '1703', 'Edit');
    await visitor.type('Name', 'Biscuit');
    await visitor.press('Weight');
    // Pounds are typed as a decimal and shown with ounces: 4.5 is 4 pounds and 0.5 × 16 = 8
    // ounces, hence '4 lbs 8 oz' below.
    await visitor.type('Pounds (lbs)', '4.5');
    await visitor.press('Save');
    await visitor.sees('Biscuit - 1703');
    await visitor.sees('4 lbs 8 oz');

    await choose(visitor, 'Biscuit - 1703', 'Sell');
    await visitor.type('Sale Price', '25');
    await visitor.press('Sold to');
    await visitor.press(/neighbour@quillmere.test/);
    await visitor.press('Mark as Sold');
    await visitor.answer('Confirm');
    await visitor.reads('Biscuit has been transferred.');
    // A sold kit leaves the plain list, which is why the next steps have to filter by Sold to
    // reach its menu.
    await visitor.missesNow('Biscuit - 1703');
    // The price is expected as the text that was typed, not as a number.
    assert.equal(sent('/sold')[0]?.value, '25');
    assert.equal(sent('/transfer')[0]?.email, 'neighbour@quillmere.test');

    await visitor.press('Filter By');
    await visitor.type('Litter Id', '17');
    await visitor.press('Status');
    await visitor.choose('Sold');
    await visitor.press('Apply');
    await choose(visitor, 'Biscuit - 1703', 'Undo Sold');
    await visitor.answer('Yes');
    // Once the sale is undone the kit no longer fits the Sold filter, so it goes from this list
    // and shows again when the filter is removed.
    await visitor.missesNow('Biscuit - 1703');
    await visitor.press('Remove Sold');
    await visitor.sees('Biscuit - 1703');

    // The filter leaves the tabs alone, and each of the others leads away from it.
    await visitor.press('Filter By');
    await visitor.press('Status');
    await visitor.choose('Sold');
    await visitor.press('Apply');
    await visitor.missesNow('Biscuit - 1703');
    await visitor.press('All');
    await visitor.sees('Biscuit - 1703');
  },
  { isSignedIn: true },
);

walk(
  'A kit that was taken for dead lives, and another one changes its litter',
  async ({ visitor, sent, answered, settled }) => {
    await openKits(visitor);
    await choose(visitor, '1703', 'Died');
    // Kits are numbered in each litter anew.
    await visitor.sees('Do you want to mark 1703, Litter 17 as dead?');
    await visitor.answer('Yes');
    await visitor.press('Heat');
    await visitor.press('SAVE');
    await visitor.missesNow('1703');

    await visitor.press('1704');
    await visitor.press('Show the dead kits');
    await visitor.choose(/1703/);
    await visitor.press('Undo');
    await visitor.missesNow('Kits - Died');
    // The count below comes after both waits, so that a second request from the one press would
    // have had time to show.
    await answered('/revived');
    await settled();
    assert.equal(sent('/revived').length, 1);

    await choose(visitor, '1703', 'Foster');
    await visitor.press('Select Foster Litter');
    await visitor.press('Litter 18');
    await visitor.press('Save');
    await visitor.missesNow('Foster Kit');
    await settled();
    await choose(visitor, '1703', 'View Foster Litter');
    await choose(visitor, '1703', 'View Birth Litter');
    // 1704 shares litter 17 with 1703 and was not fostered, so seeing it shows that the birth
    // litter is open and not litter 18.
    await visitor.sees('1704');
  },
  { isSignedIn: true },
);

walk(
  'After a death the list of kits stays where it was',
  async ({ visitor }) => {
    const { page } = visitor;
    /** The kits in sight, and how far down their menus stand. */
    const menus = () =>
      page.locator('[aria-label^="Menu of "]:visible').evaluateAll((buttons) =>
        buttons
          .map((button) => ({
            name: button.getAttribute('aria-label') ?? '',
            top: button.getBoundingClientRect().top,
          }))
          .filter(({ top }) => top > 250 && top < 700)
          .sort((one, other) => one.top - other.top),
      );
    await openKits(visitor);
    // The wheel scrolls what lies under the pointer, so the pointer is put over the list first.
    await page.mouse.move(195, 500);
    for (let turn = 0; turn < 4; turn += 1) {
      await page.mouse.wheel(0, 900);
      await visitor.pause(300);
    }
    // menus() keeps what stands between 250 and 700 pixels down and sorts it from the top, so
    // these are the two uppermost kits in that band. If the first one goes and the list holds its
    // place, the second must come first afterwards.
    const [dead, next] = await menus();
    assert.ok(dead && next);
    await visitor.press(dead.name);
    await visitor.pressInDialog('Died');
    await visitor.answer('Yes');
    await visitor.press('Heat');
    await visitor.press('SAVE');
    await visitor.missesNow(dead.name.replace('Menu of ', ''));
    await visitor.pause(1000);
    const [first] = await menus();
    assert.equal(first?.name, next.name);
  },
  { isSignedIn: true, browserOnly: 'Only there does a closed window give the focus back.' },
);
