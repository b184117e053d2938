/*
 * Follows a buck's attachments from an empty list through adding, editing, searching, downloading
 * and deleting. The helpers open the list, add an entry and use a row's menu, and the walk checks
 * the list after its steps. The rabbitry keeps the entries in between, so the later steps need the
 * two that are added first.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

/**
 * The brackets are there for the download, which must replace them: `papers[1].pdf` is saved as
 * `papers_1_.pdf`.
 */
const papers = { name: 'papers[1].pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4 Boone') };

async function openAttachments(visitor: Visitor, breeder: string) {
  await visitor.press('Breeder');
  await visitor.press(breeder);
  await visitor.press('Attachments');
}

/**
 * The camera is used without a `file`; its picture then appears in the list as `photo.jpg`.
 */
async function add(visitor: Visitor, title: string, source: 'Camera' | 'Pick File', file?: typeof papers) {
  await visitor.press('Add');
  await visitor.type('Title', title);
  await visitor.press('Choose file');
  await visitor.pickFile(source, file);
  await visitor.press('Save');
  await visitor.reads('File Upload successfully');
}

/** The row, too, has buttons of these names, which come to light when it is swiped. */
async function openMenu(visitor: Visitor, title: string, entry: string) {
  await visitor.press(`Menu of ${title}`);
  await visitor.pressInDialog(entry, 'Download');
}

walk(
  'Papers and a photo are kept with a buck, found again, changed, downloaded and deleted',
  async ({ visitor, rabbitry }) => {
    await openAttachments(visitor, 'Boone');
    await visitor.sees('There are no attachments for this rabbit.');
    await add(visitor, 'Papers', 'Pick File', papers);
    await visitor.sees('File: papers[1].pdf');
    await add(visitor, 'At the show', 'Camera');
    await visitor.sees('File: photo.jpg');

    await openMenu(visitor, 'Papers', 'Edit');
    await visitor.type('Description', 'For the secretary');
    await visitor.press('Save');
    await visitor.sees('Description: For the secretary');

    await visitor.search('secretary');
    await visitor.missesNow('At the show');
    // The menu is opened inside the callback, so that the download it sets off is the one caught.
    const file = await visitor.savedFile(() => openMenu(visitor, 'Papers', 'Download'));
    assert.deepEqual(file, { name: 'papers_1_.pdf', bytes: papers.buffer });
    await visitor.reads('Download successfully.');

    // Whoever may not delete is told, and the papers stay.
    rabbitry.fail({ match: 'DELETE admin/attachments', status: 200, body: { result: false } });
    // The refusal comes with status 200, so the app has to look at `result` to notice it. It holds
    // for one request, and the same steps succeed below.
    await openMenu(visitor, 'Papers', 'Delete');
    await visitor.answer('Delete');
    await visitor.reads('Failed');
    await openMenu(visitor, 'Papers', 'Delete');
    await visitor.answer('Delete');
    await visitor.missesNow('File: papers[1].pdf');
    // The search for the secretary still hides the photo, which must turn out to have survived the
    // deletion.
    await visitor.press('Clear search');
    await visitor.sees('At the show');
  },
  { isSignedIn: true },
);
