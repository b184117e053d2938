import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

async function openKits(visitor: Visitor) {
  await visitor.press('Litter');
  await visitor.press('Kits');
  await visitor.control('Menu of 1703').waitFor();
}

async function choose(visitor: Visitor, kit: string, entry: string) {
  await visitor.press(`Menu of ${kit}`);
  // Behind the menu stand tabs of the same names.
  await visitor.page.getByRole('dialog').getByRole('button', { name: entry, exact: true }).click();
}

/** Answers the question of a dialog. */
const confirm = ({ page }: Visitor, button: string) =>
  page
    .getByRole('dialog')
    .filter({ hasText: /Do you want to|Are you sure/ })
    .getByRole('button', { name: button, exact: true })
    .click();

/** What was sent to addresses that end so. */
const sent = (rabbitry: Walk['rabbitry'], end: string) =>
  rabbitry.requests.filter(({ path }) => path.endsWith(end)).map(({ body }) => body);

walk(
  'A kit is weighed, sold to another breeder, and comes back',
  async ({ visitor, rabbitry }) => {
    await openKits(visitor);
    await choose(visitor, '1703', 'Edit');
    await visitor.type('Name', 'Biscuit');
    await visitor.press('Weight');
    await visitor.type('Pounds (lbs)', '4.5');
    await visitor.press('Save');
    await visitor.sees('Biscuit - 1703');
    await visitor.sees('4 lbs 8 oz');

    await choose(visitor, 'Biscuit - 1703', 'Sell');
    await visitor.type('Sale Price', '25');
    await visitor.press('Sold to');
    await visitor.press(/neighbour@quillmere.test/);
    await visitor.press('Mark as Sold');
    await confirm(visitor, 'Confirm');
    await visitor.sees('Biscuit has been transferred.');
    await visitor.dismissMessages();
    await visitor.missesNow('Biscuit - 1703');
    assert.equal(sent(rabbitry, '/sold')[0]?.value, '25');
    assert.equal(sent(rabbitry, '/transfer')[0]?.email, 'neighbour@quillmere.test');

    await visitor.press('Filter By');
    await visitor.type('Litter Id', '17');
    await visitor.press('Status');
    await visitor.page.getByRole('radio', { name: 'Sold', exact: true }).click();
    await visitor.press('Apply');
    await choose(visitor, 'Biscuit - 1703', 'Undo Sold');
    await confirm(visitor, 'Yes');
    await visitor.missesNow('Biscuit - 1703');
    await visitor.press('Remove Sold');
    await visitor.sees('Biscuit - 1703');
  },
  { isSignedIn: true },
);

walk(
  'A kit that was taken for dead lives, and another one changes its litter',
  async ({ visitor, rabbitry }) => {
    await openKits(visitor);
    await choose(visitor, '1703', 'Died');
    await confirm(visitor, 'Yes');
    await visitor.press('Heat');
    await visitor.press('SAVE');
    await visitor.missesNow('1703');

    await visitor.press('1704');
    await visitor.press('Show the dead kits');
    await visitor.page.getByRole('radio', { name: /1703/ }).click();
    await visitor.press('Undo');
    await visitor.missesNow('Kits - Died');
    assert.equal(sent(rabbitry, '/revived').length, 1);

    await choose(visitor, '1703', 'Foster');
    await visitor.press('Select Foster Litter');
    await visitor.press('Litter 18');
    await visitor.press('Save');
    await visitor.missesNow('Foster Kit');
    await choose(visitor, '1703', 'View Foster Litter');
    await choose(visitor, '1703', 'View Birth Litter');
    await visitor.sees('1704');
  },
  { isSignedIn: true },
);
