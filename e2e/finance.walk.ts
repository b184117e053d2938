import { strict as assert } from 'node:assert';
import path from 'node:path';

import { type Walk, walk } from './harness/walk';

const receipt = path.resolve(__dirname, '../server/demo/pictures/media/breeders/blue.jpg');

/** A button of the sheet or dialog that holds the text. The rows of a list have buttons of the same names. */
const choose = ({ page }: Walk['visitor'], entry: string | RegExp, about: string) =>
  page
    .getByRole('dialog')
    .filter({ hasText: about })
    .last()
    .getByRole('button', { name: entry, exact: typeof entry === 'string' })
    .click();

walk(
  'A vet bill with its receipt is entered for a doe, corrected, archived and brought back',
  async ({ visitor, rabbitry }) => {
    const form = 'Ledger Item';
    await visitor.press('More');
    await visitor.press('Ledger');
    await visitor.sees('Pellets, 20 bags');
    await visitor.press('Add');
    await visitor.press('EXPENSES');
    await choose(visitor, 'Add', form);
    await visitor.sees('The date field is required.');

    const chooser = visitor.page.waitForEvent('filechooser');
    await choose(visitor, 'Add photo', form);
    await (await chooser).setFiles(receipt);
    await choose(visitor, /^Date/, form);
    await visitor.press('Today');
    await visitor.type('Name', 'Abscess');
    await choose(visitor, /^Category/, form);
    await visitor.page.getByRole('radio', { name: 'Breeder' }).click();
    await choose(visitor, /^Breeder/, form);
    await visitor.press('Acorn : 112');
    await choose(visitor, /^Contact/, form);
    await choose(visitor, 'Add', 'Contact');
    // The form below has a name too.
    await visitor.page.getByRole('dialog').last().getByLabel('Name').fill('Dr. Quill');
    await visitor.type('Email', 'quill@example.com');
    await visitor.press('Add new contact ');
    await visitor.sees('Dr. Quill');
    await visitor.type('Amount', '112.50');
    await choose(visitor, 'Add', form);
    await visitor.sees('Ledgers Created Successfully.');
    await visitor.dismissMessages();

    await visitor.press('Menu of Abscess');
    await choose(visitor, 'Edit', 'Delete');
    await visitor.sees('Acorn : 112');
    await visitor.type('Amount', '120');
    await choose(visitor, 'Save changes', form);
    await visitor.sees('Ledgers Updated Successfully.');
    await visitor.dismissMessages();
    const saved = rabbitry.requests.findLast(({ method }) => method === 'PUT')?.body as {
      images: unknown[];
      amount: string;
    };
    assert.equal(saved.amount, '120');
    assert.equal(saved.images.length, 1);

    await visitor.press('Menu of Abscess');
    await choose(visitor, 'Delete', 'Edit');
    await choose(visitor, 'Archive', 'Do you want to delete Abscess?');
    await visitor.missesNow('Abscess');
    await visitor.press('Filter By');
    await visitor.page.getByRole('radio', { name: 'Archive' }).click();
    await visitor.sees('Abscess');
  },
  { isSignedIn: true },
);
