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

/** Answers the question of a dialog. The menu that is just leaving has entries of the same names. */
const confirm = ({ page }: Visitor, button: string) =>
  page
    .getByRole('dialog')
    .filter({ hasText: /Do you want to|Are you sure/ })
    .getByRole('button', { name: button, exact: true })
    .click();

async function readsAndGoesOn(visitor: Visitor, message: string) {
  await visitor.sees(message);
  await visitor.dismissMessages();
}

const hold = (visitor: Visitor, name: string) => visitor.control(name).click({ delay: 700 });

/** What was sent to addresses that end so. */
const sent = (rabbitry: Walk['rabbitry'], end: string) =>
  rabbitry.requests.filter(({ path }) => path.endsWith(end)).map(({ body }) => body);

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
    await visitor.missesNow('Acorn');
    await visitor.missesNow('Sort By');
    await visitor.scrollTo('Acorn');

    await visitor.type(/^Search$/, 'bartholomew');
    await visitor.page.keyboard.press('Enter');
    await visitor.sees('Sir Bartholomew Barleycorn of Hollow Oak');
    await visitor.missesNow('Acorn');
    await visitor.press('Clear search');
    await visitor.missesNow('Sir Bartholomew');
  },
  { isSignedIn: true },
);

walk(
  'Breeders leave the herd and come back, one by one and several together',
  async ({ visitor, rabbitry }) => {
    await openList(visitor);
    await openMenu(visitor, 'Acorn', 'Archive');
    await confirm(visitor, 'Archive');
    await readsAndGoesOn(visitor, 'Acorn has been marked as archived.');
    await visitor.missesNow('Acorn');

    await visitor.press('Inactive');
    await openMenu(visitor, 'Acorn', 'UnArchive');
    await confirm(visitor, 'Unarchive');
    await readsAndGoesOn(visitor, 'Acorn has been marked as unarchive.');
    await visitor.press('Active');

    // Another card's menu acts on that breeder alone, whatever is marked.
    await hold(visitor, 'Acorn');
    await openMenu(visitor, 'Blossom', 'Died');
    await confirm(visitor, 'Died');
    await visitor.press('Heat');
    await visitor.press('SAVE');
    await readsAndGoesOn(visitor, 'Blossom has been marked as dead.');
    await visitor.missesNow('Blossom');
    await visitor.sees('Acorn');

    await hold(visitor, 'Acorn');
    await hold(visitor, 'Boone');
    await openMenu(visitor, 'the marked breeders', 'Cull');
    await visitor.sees('Cull the following Breeders?');
    await confirm(visitor, 'Cull');
    await readsAndGoesOn(visitor, 'These Breeders has been marked as culled');
    await visitor.missesNow('Boone');
    assert.equal(sent(rabbitry, 'multiple/cull').length, 1);
    assert.equal(await visitor.control('Menu of the marked breeders').isVisible(), false);
  },
  { isSignedIn: true },
);

walk(
  'A buck is sold to another breeder, and a doe is taken over from one',
  async ({ visitor, rabbitry }) => {
    await openList(visitor);
    await openMenu(visitor, 'Boone', 'Sell');
    await visitor.press('Mark as Sold');
    await visitor.sees('Sale price is mandatory.');
    await visitor.type('Sale Price', '45');
    await visitor.press('Sold to');
    await visitor.press(/neighbour@quillmere.test/);
    await visitor.press('Mark as Sold');
    await confirm(visitor, 'Confirm');
    await readsAndGoesOn(visitor, 'Boone has been transfered.');
    await visitor.missesNow('Boone');
    assert.equal(sent(rabbitry, '/sold')[0]?.value, '45');
    assert.equal(sent(rabbitry, '/transfer')[0]?.email, 'neighbour@quillmere.test');

    await visitor.press('Claim');
    await visitor.missesNow('Claim');
    await visitor.press('Back');
    await visitor.type(/^Search$/, 'pepper');
    await visitor.page.keyboard.press('Enter');
    await visitor.control('Menu of Pepper').waitFor();
  },
  { isSignedIn: true },
);

walk(
  'A doe that the server fails to delete stays, and goes at the next try',
  async ({ visitor, rabbitry }) => {
    await openList(visitor);
    rabbitry.fail({ match: 'DELETE admin/breeders', status: 500, body: {} });
    await openMenu(visitor, 'Acorn', 'Delete');
    await confirm(visitor, 'Delete');
    await readsAndGoesOn(visitor, 'Failed');
    await openMenu(visitor, 'Acorn', 'Delete');
    await confirm(visitor, 'Delete');
    await readsAndGoesOn(visitor, 'Acorn has been deleted.');
    await visitor.missesNow('Acorn');
  },
  { isSignedIn: true, size: 'tablet' },
);
