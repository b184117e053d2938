/*
 * Measures where rows stand on the page to show that lists scroll under a finger and otherwise
 * keep their place. Both walks take the height of a row with heightOf, act, and compare it with a
 * second measurement.
 */
import { strict as assert } from 'node:assert';

import type { PageVisitor } from './harness/PageVisitor';
import { walk } from './harness/walk';

/** How far down the screen something stands. */
async function heightOf({ page }: PageVisitor, text: string) {
  // Without a box the result is NaN. Each comparison with NaN is false, so the assertions below
  // fail instead of passing by chance.
  const place = await page.getByText(text, { exact: true }).filter({ visible: true }).first().boundingBox();
  return place?.y ?? Number.NaN;
}

walk(
  'A finger scrolls the tasks, and uncovers what can be done with one',
  async ({ visitor }) => {
    await visitor.press('Tasks');
    await visitor.sees('Kindle');
    const height = await heightOf(visitor, 'Kindle');
    await visitor.swipe('Menu of Kindle', { y: -150 });
    // The finger moves 150 pixels up and the row must follow by more than 100: from 500 to 350
    // passes, from 500 to 420 does not.
    assert.ok(height - (await heightOf(visitor, 'Kindle')) > 100, 'The list stands still');
    await visitor.swipe('Menu of Breed', { x: -150 });
    await visitor.control('Hide the actions').waitFor();
  },
  { isSignedIn: true, browserOnly: 'Only a page has a layout.' },
);

walk(
  'Who works far down in the herd stays there, and on their tab',
  async ({ visitor }) => {
    await visitor.press('Breeder');
    await visitor.sees('Acorn');
    await visitor.scrollTo('Misty');
    // To press her menu may bring her a little further up.
    await visitor.press('Menu of Misty');
    const height = await heightOf(visitor, 'Misty');
    await visitor.press('Weight');
    await visitor.type('Pounds (lbs)', '12');
    await visitor.pressInDialog('Add');
    await visitor.press('Save');
    await visitor.reads('Breeder Updated Successfully');
    await visitor.pause(1000);
    // The pause gives a late redraw time to move the list; less than 5 pixels of difference counts
    // as standing still.
    assert.ok(Math.abs((await heightOf(visitor, 'Misty')) - height) < 5, 'The list has moved');
    await visitor.sees(/^12/);

    await visitor.press('Inactive');
    await visitor.press('Menu of Acer');
    await visitor.press('Notes');
    await visitor.pressInDialog('Add');
    await visitor.type('Descriptions', 'Went to the neighbour');
    await visitor.press('Save');
    await visitor.reads('Note saved successfully.');
    await visitor.pressInDialog('Cancel');
    await visitor.sees('Breeders - Inactive');
    await visitor.sees('Acer');
  },
  { isSignedIn: true, browserOnly: 'Only a page has a layout.' },
);
