/*
 * Plays two ways of adding many breeders at once: by hand, page by page, and from a file.
 * `openWays` brings both walks to the choice of ways, and `added` reads back what the app sent, so
 * the result is judged by the request as well as by the screen. The steps depend on their order,
 * since later ones go back to what earlier ones typed.
 */
import { strict as assert } from 'node:assert';

import { walk, type Walk } from './harness/walk';

type Visitor = Walk['visitor'];

async function openWays(visitor: Visitor) {
  await visitor.press('Breeder');
  await visitor.press('Add');
  await visitor.press(/ADD\s+MANY/);
  await visitor.sees('Import from Evans');
}

/** These members of the breeders that were sent last. */
function added(sent: Walk['sent'], ...members: string[]) {
  // The list is sent again after a refusal, so the last request is the one that counts. If none
  // was sent, taking `undefined` apart throws and the walk fails here.
  const { breeders } = sent('POST admin/breeders/bulk').at(-1) as { breeders: Record<string, unknown>[] };
  return breeders.map((breeder) => members.map((member) => breeder[member]));
}

walk(
  'Three breeders are written down page by page, and survive a refusal',
  async ({ visitor, sent }) => {
    await openWays(visitor);
    await visitor.pressLast('Enter manually');
    await visitor.type('Number of Breeders', '3');
    for (const field of ['Tattoo / ID', 'Weight', 'Photo']) await visitor.press(field);
    await visitor.press('Next');

    await visitor.type('Name', 'Juniper');
    await visitor.type('Tattoo / ID', '112');
    // 8.5 pounds are split into 8 lbs 8 oz: the ounces field reads 8 further down, and 8 × 16 + 8
    // gives the 136 that is sent.
    await visitor.type('Pounds (lbs)', '8.5');
    await visitor.pickFile('Photo');
    await visitor.press('Next');
    await visitor.sees('New Breeder 2 / 3');
    await visitor.type('Name', 'Sorrel');
    // The sex works as a switch that starts at doe: this press makes Sorrel a buck, while Tansy,
    // left alone, stays a doe.
    await visitor.press('Doe');
    await visitor.press('Status');
    await visitor.press('Sold');
    await visitor.press('Status Date');
    await visitor.press('Today');
    await visitor.press('Save');
    await visitor.sees(/^Sold - /);
    await visitor.press('Next');
    await visitor.type('Name', 'Tansy');

    // The refusal is about page one while page three is open, so the walk goes back two pages and
    // passes Sorrel, whose sale must still be there.
    await visitor.press('Save');
    await visitor.reads('The ID 112 is already in use.');
    await visitor.press('Previous');
    await visitor.sees(/^Sold - /);
    await visitor.press('Previous');
    assert.equal(await visitor.field('Ounces (oz)').inputValue(), '8');
    await visitor.type('Tattoo / ID', 'J1');
    await visitor.press('Next');
    await visitor.press('Next');
    await visitor.press('Save');
    await visitor.reads('New Breeders Add Successfully');
    await visitor.sees('Breeders - Active');

    // Juniper, the one who was refused and corrected, is expected at the end of the list.
    assert.deepEqual(added(sent, 'name', 'tattoo', 'sex', 'weight'), [
      ['Sorrel', '', 'buck', ''],
      ['Tansy', '', 'doe', ''],
      ['Juniper', 'J1', 'doe', 136],
    ]);
    // The list was saved twice, but the second save must reuse the photo of the first.
    assert.equal(sent('image/upload').length, 1, 'The photo went out once');
  },
  { isSignedIn: true },
);

walk(
  'A herd comes from a spreadsheet, and a pedigree from a page',
  async ({ visitor, sent }) => {
    await openWays(visitor);
    // The quoted comma must not split Dot's name, and Bo's two empty columns must give an empty
    // status.
    const sheet = Buffer.from(
      'Name,Sex,Status,Status Date\n"Dot, the great",Doe,Died,02/03/2026\nBo,Buck,,\n',
    );
    await visitor.pickFile('Import CSV File', { name: 'herd.csv', mimeType: 'text/csv', buffer: sheet });
    await visitor.sees('New Breeder 1 / 2');
    await visitor.sees('Died - 02/03/2026');
    await visitor.press('Next');
    await visitor.press('Save');
    await visitor.reads('New Breeders Add Successfully');
    assert.deepEqual(added(sent, 'name', 'sex', 'status'), [
      ['Dot, the great', 'doe', 'Died'],
      ['Bo', 'buck', ''],
    ]);

    await openWays(visitor);
    const page = Buffer.from('<table><tr><td>Name: Old Tom</td><td>Sex: Buck</td></tr></table>');
    // The spreadsheet is offered in the wrong place on purpose: it must be turned down with a
    // message, and the page picked next must still be read.
    await visitor.pickFile('Import Evans File', { name: 'herd.csv', mimeType: 'text/csv', buffer: sheet });
    await visitor.reads('Please Select (.htm) file');
    await visitor.pickFile('Import Evans File', { name: 'tom.htm', mimeType: 'text/html', buffer: page });
    await visitor.sees('New Breeder 1 / 1');
    assert.equal(await visitor.field('Name').inputValue(), 'Old Tom');
  },
  { isSignedIn: true, size: 'tablet' },
);
