import { strict as assert } from 'node:assert';
import fs from 'node:fs';
import path from 'node:path';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

const photo = path.resolve(__dirname, '../server/demo/pictures/media/breeders/blue.jpg');
const papers = { name: 'papers.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4 Boone') };

async function openAttachments(visitor: Visitor, breeder: string) {
  await visitor.press('Breeder');
  await visitor.press(breeder);
  await visitor.press('Attachments');
}

async function add(visitor: Visitor, title: string, file: string | typeof papers) {
  await visitor.press('Add');
  await visitor.type('Title', title);
  await visitor.press('Choose file');
  const chooser = visitor.page.waitForEvent('filechooser');
  await visitor.press('Pick File');
  await (await chooser).setFiles(file);
  await visitor.press('Save');
  await visitor.sees('File Upload successfully');
  await visitor.dismissMessages();
}

/** The row, too, has buttons of these names, which come to light when it is swiped. */
const choose = ({ page }: Visitor, entry: string, about: string) =>
  page
    .getByRole('dialog')
    .filter({ hasText: about })
    .getByRole('button', { name: entry, exact: true })
    .click();

async function openMenu(visitor: Visitor, title: string, entry: string) {
  await visitor.press(`Menu of ${title}`);
  await choose(visitor, entry, 'Download');
}

const confirmDeletion = (visitor: Visitor) => choose(visitor, 'Delete', 'Do you want to delete attachment');

walk(
  'Papers and a photo are kept with a buck, found again, changed, downloaded and deleted',
  async ({ visitor, rabbitry }) => {
    await openAttachments(visitor, 'Boone');
    await visitor.sees('There are no attachments for this rabbit.');
    await add(visitor, 'Papers', papers);
    await visitor.sees('File: papers.pdf');
    await add(visitor, 'At the show', photo);
    await visitor.sees('File: blue.jpg');

    await openMenu(visitor, 'Papers', 'Edit');
    await visitor.type('Description', 'For the secretary');
    await visitor.press('Save');
    await visitor.sees('Description: For the secretary');

    await visitor.type(/^Search$/, 'secretary');
    await visitor.page.keyboard.press('Enter');
    await visitor.missesNow('At the show');
    const download = visitor.page.waitForEvent('download');
    await openMenu(visitor, 'Papers', 'Download');
    const file = await download;
    assert.equal(file.suggestedFilename(), papers.name);
    assert.deepEqual(fs.readFileSync(await file.path()), papers.buffer);
    await visitor.sees('Download successfully.');
    await visitor.dismissMessages();

    // Whoever may not delete is told, and the papers stay.
    rabbitry.fail({ match: 'DELETE admin/attachments', status: 200, body: { result: false } });
    await openMenu(visitor, 'Papers', 'Delete');
    await confirmDeletion(visitor);
    await visitor.sees('Failed');
    await visitor.dismissMessages();
    await openMenu(visitor, 'Papers', 'Delete');
    await confirmDeletion(visitor);
    await visitor.missesNow('File: papers.pdf');
    await visitor.press('Clear search');
    await visitor.sees('At the show');
  },
  { isSignedIn: true },
);
