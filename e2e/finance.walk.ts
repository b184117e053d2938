/*
 * Takes a ledger entry through its life: refused while empty, then saved with a photo, a breeder
 * and a new contact, corrected, archived and found again by a filter. The second walk deletes a
 * bill on the server while its form is open. Because sheets and dialogs lie on top of each other,
 * many presses name a text that the one in front has to contain.
 */
import { strict as assert } from 'node:assert';

import { walk } from './harness/walk';

walk(
  'A vet bill with its receipt is entered for a doe, corrected, archived and brought back',
  async ({ visitor, sent }) => {
    // Tells the form from the sheets that open above it. A press that names it waits until the
    // form is in front again.
    const form = 'Ledger Item';
    await visitor.press('More');
    await visitor.press('Ledger');
    await visitor.sees('Pellets, 20 bags');
    await visitor.press('Add');
    await visitor.press('EXPENSES');
    await visitor.pressInDialog('Add', form);
    await visitor.sees('The date field is required.');

    await visitor.pickFile('Add photo');
    await visitor.pressInDialog(/^Date/, form);
    await visitor.press('Today');
    await visitor.type('Name', 'Abscess');
    await visitor.pressInDialog(/^Category/, form);
    await visitor.choose('Breeder');
    await visitor.pressInDialog(/^Breeder/, form);
    await visitor.press('Acorn : 112');
    await visitor.pressInDialog(/^Contact/, form);
    // Here the text is an entry of the contact list, so this 'Add' is the list's button and not
    // the form's.
    await visitor.pressInDialog('Add', 'Fenn Family Rabbits');
    await visitor.typeInDialog('Name', 'Dr. Quill');
    await visitor.type('Email', 'quill@example.com');
    await visitor.press('Add new contact ');
    await visitor.sees('Dr. Quill');
    await visitor.type('Amount', '112.50');
    await visitor.pressInDialog('Add', form);
    await visitor.reads('Ledgers Created Successfully.');

    await visitor.press('Menu of Abscess');
    await visitor.pressInDialog('Edit', 'Delete');
    await visitor.sees('Acorn : 112');
    await visitor.type('Amount', '120');
    await visitor.pressInDialog('Save changes', form);
    await visitor.reads('Ledgers Updated Successfully.');
    // The latest PUT is the correction that was just saved.
    const saved = sent(/^PUT/).at(-1) as {
      images: unknown[];
      amount: string;
    };
    assert.equal(saved.amount, '120');
    // Only the amount was changed, and the photo has to survive that.
    assert.equal(saved.images.length, 1);

    await visitor.press('Menu of Abscess');
    await visitor.pressInDialog('Delete', 'Edit');
    // The question about deleting also offers to archive, which is why the bill can be found again
    // below.
    await visitor.pressInDialog('Archive', 'Do you want to delete Abscess?');
    await visitor.missesNow('Abscess');
    await visitor.press('Filter By');
    await visitor.choose('Archive');
    await visitor.sees('Abscess');
  },
  { isSignedIn: true },
);

walk(
  'A bill that somebody else has deleted also leaves the list behind its form',
  async ({ visitor, kept }) => {
    const { ledger } = kept.barn;
    await visitor.press('More');
    await visitor.press('Ledger');
    await visitor.press('Menu of Nest boxes');
    await visitor.pressInDialog('Edit', 'Delete');
    await visitor.type('Amount', '120');
    // Removes the bill straight from the server's records, behind the back of the open form. A Map
    // allows deleting during its own iteration.
    for (const [id, { name }] of ledger) if (name === 'Nest boxes') ledger.delete(id);
    await visitor.pressInDialog('Save changes', 'Ledger Item');
    await visitor.reads('This record no longer exists.');
    await visitor.press('Cancel');
    await visitor.missesNow('Nest boxes');
  },
  { isSignedIn: true },
);
