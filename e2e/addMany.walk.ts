import { strict as assert } from 'node:assert';
import path from 'node:path';

import { walk, type Walk } from './harness/walk';

type Visitor = Walk['visitor'];
type File = string | { name: string; mimeType: string; buffer: Buffer };

const photo = path.resolve(__dirname, '../server/demo/pictures/media/breeders/blue.jpg');

async function openWays(visitor: Visitor) {
  await visitor.press('Breeder');
  await visitor.press('Add');
  await visitor.press(/ADD\s+MANY/);
  await visitor.sees('Import from Evans');
}

async function chooseFile(visitor: Visitor, button: string, file: File) {
  const chooser = visitor.page.waitForEvent('filechooser');
  await visitor.press(button);
  await (await chooser).setFiles(file);
}

/** These members of the breeders in the newest request to add many. */
function sent({ requests }: Walk['rabbitry'], ...members: string[]) {
  const request = requests.findLast(({ path: address }) => address === 'admin/breeders/bulk');
  const { breeders } = request?.body as { breeders: Record<string, unknown>[] };
  return breeders.map((breeder) => members.map((member) => breeder[member]));
}

walk(
  'Three breeders are written down page by page, and survive a refusal',
  async ({ visitor, rabbitry }) => {
    await openWays(visitor);
    await visitor.page.getByRole('button', { name: 'Enter manually' }).click();
    await visitor.type('Number of Breeders', '3');
    for (const field of ['Tattoo / ID', 'Weight', 'Photo']) await visitor.press(field);
    await visitor.press('Next');

    await visitor.type('Name', 'Juniper');
    await visitor.type('Tattoo / ID', '112');
    await visitor.type('Pounds (lbs)', '8.5');
    await chooseFile(visitor, 'Photo', photo);
    await visitor.press('Next');
    await visitor.sees('New Breeder 2 / 3');
    await visitor.type('Name', 'Sorrel');
    await visitor.press('Doe');
    await visitor.press('Status');
    await visitor.press('Sold');
    await visitor.press('Status Date');
    await visitor.press('Today');
    await visitor.press('Save');
    await visitor.sees(/^Sold - /);
    await visitor.press('Next');
    await visitor.type('Name', 'Tansy');

    await visitor.press('Save');
    await visitor.sees('The ID 112 is already in use.');
    await visitor.dismissMessages();
    await visitor.press('Previous');
    await visitor.sees(/^Sold - /);
    await visitor.press('Previous');
    assert.equal(await visitor.field('Ounces (oz)').inputValue(), '8');
    await visitor.type('Tattoo / ID', 'J1');
    await visitor.press('Next');
    await visitor.press('Next');
    await visitor.press('Save');
    await visitor.sees('New Breeders Add Successfully');
    await visitor.dismissMessages();
    await visitor.sees('Breeders - Active');

    assert.deepEqual(sent(rabbitry, 'name', 'tattoo', 'sex', 'weight'), [
      ['Sorrel', '', 'buck', ''],
      ['Tansy', '', 'doe', ''],
      ['Juniper', 'J1', 'doe', 136],
    ]);
    const uploads = rabbitry.requests.filter(({ path: address }) => address.endsWith('image/upload'));
    assert.equal(uploads.length, 1, 'The photo went out once');
  },
  { isSignedIn: true },
);

walk(
  'A herd comes from a spreadsheet, and a pedigree from a page',
  async ({ visitor, rabbitry }) => {
    await openWays(visitor);
    const sheet = Buffer.from(
      'Name,Sex,Status,Status Date\n"Dot, the great",Doe,Died,02/03/2026\nBo,Buck,,\n',
    );
    await chooseFile(visitor, 'Import CSV File', { name: 'herd.csv', mimeType: 'text/csv', buffer: sheet });
    await visitor.sees('New Breeder 1 / 2');
    await visitor.sees('Died - 02/03/2026');
    await visitor.press('Next');
    await visitor.press('Save');
    await visitor.sees('New Breeders Add Successfully');
    await visitor.dismissMessages();
    assert.deepEqual(sent(rabbitry, 'name', 'sex', 'status'), [
      ['Dot, the great', 'doe', 'Died'],
      ['Bo', 'buck', ''],
    ]);

    await openWays(visitor);
    const page = Buffer.from('<table><tr><td>Name: Old Tom</td><td>Sex: Buck</td></tr></table>');
    await chooseFile(visitor, 'Import Evans File', { name: 'herd.csv', mimeType: 'text/csv', buffer: sheet });
    await visitor.sees('Please Select (.htm) file');
    await visitor.dismissMessages();
    await chooseFile(visitor, 'Import Evans File', { name: 'tom.htm', mimeType: 'text/html', buffer: page });
    await visitor.sees('New Breeder 1 / 1');
    assert.equal(await visitor.field('Name').inputValue(), 'Old Tom');
  },
  { isSignedIn: true, size: 'tablet' },
);
