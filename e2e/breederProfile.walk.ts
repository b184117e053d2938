import { strict as assert } from 'node:assert';
import path from 'node:path';

import { type Walk, walk } from './harness/walk';

const photo = path.resolve(__dirname, '../server/demo/pictures/media/breeders/blue.jpg');

type Visitor = Walk['visitor'];

async function openProfile(visitor: Visitor, name: string) {
  await visitor.press(name);
  await visitor.sees('KITS TO DATE');
}

/** The profile below the menu shows some of the same words. */
async function choose({ page }: Visitor, entry: string) {
  await page.getByRole('button', { name: 'Breeder menu' }).click();
  await page.getByRole('dialog').getByRole('button', { name: entry, exact: true }).click();
}

async function readsAndGoesOn(visitor: Visitor, message: string) {
  await visitor.sees(message);
  await visitor.dismissMessages();
}

const confirm = ({ page }: Visitor, button: string) =>
  page
    .getByRole('dialog')
    .filter({ hasText: /Do you want to|Are you sure/ })
    .getByRole('button', { name: button, exact: true })
    .click();

const sent = (rabbitry: Walk['rabbitry'], end: string) =>
  rabbitry.requests.filter(({ path }) => path.endsWith(end)).map(({ body }) => body);

walk(
  'A doe is looked up, weighed, archived and brought back from her profile',
  async ({ visitor, rabbitry }) => {
    await visitor.press('Breeder');
    await openProfile(visitor, 'Acorn');
    await visitor.sees('9 lbs 3 oz');
    await visitor.sees('Finch');

    await choose(visitor, 'Weight');
    await visitor.type('Pounds (lbs)', '10');
    await visitor.press('Add');
    await visitor.press('Save');
    await readsAndGoesOn(visitor, 'Breeder Updated Successfully');
    await visitor.sees('10 lbs');

    await choose(visitor, 'Archive');
    await visitor.press('No');
    await visitor.sees('KITS TO DATE');
    assert.equal(sent(rabbitry, '/archive').length, 0);

    await choose(visitor, 'Archive');
    await confirm(visitor, 'Yes');
    await readsAndGoesOn(visitor, 'Acorn has been marked as archive.');
    await visitor.missesNow('Acorn');

    await visitor.press('Inactive');
    await openProfile(visitor, 'Acorn');
    await choose(visitor, 'UnArchive');
    await confirm(visitor, 'Unarchive');
    await readsAndGoesOn(visitor, 'Acorn has been marked as unarchive.');
    await visitor.sees('Acorn');
  },
  { isSignedIn: true },
);

walk(
  'A buck gets a new photo, is butchered by mistake and sold in the end',
  async ({ visitor, rabbitry }) => {
    const { page } = visitor;
    await visitor.press('Breeder');
    await openProfile(visitor, 'Boone');
    await visitor.press(/^View all rabbit photos/);
    const chooser = page.waitForEvent('filechooser');
    await visitor.press('Add photo');
    await (await chooser).setFiles(photo);
    rabbitry.fail({ match: 'image-host', status: 400, body: {} });
    await visitor.press('Upload');
    await readsAndGoesOn(visitor, 'Failed to save breeder');
    await visitor.press('Upload');
    await readsAndGoesOn(visitor, 'Breeder Updated Successfully');
    const saved = rabbitry.requests.findLast(({ method }) => method === 'PUT')?.body;
    const [main, ...others] = saved?.images as { path: string }[];
    assert.deepEqual([main, others.length, saved?.name], [saved?.image, 1, 'Boone']);
    assert.match(main?.path ?? '', /uploads/);

    await choose(visitor, 'Butcher');
    await visitor.press('SAVE');
    await readsAndGoesOn(visitor, 'Boone has been butchered.');
    await visitor.sees(/^Butchered \(/);
    await choose(visitor, 'Undo Butchered');
    await visitor.missesNow(/^Butchered \(/);

    await choose(visitor, 'Sell');
    await visitor.type('Sale Price', '45');
    await visitor.press('Mark as Sold');
    await confirm(visitor, 'Confirm');
    await readsAndGoesOn(visitor, 'Boone has been sold.');
    await visitor.missesNow('Boone');
    assert.deepEqual([sent(rabbitry, '/sold')[0]?.sold, sent(rabbitry, '/transfer').length], [true, 0]);
  },
  { isSignedIn: true, size: 'tablet' },
);
