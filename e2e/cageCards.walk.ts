/*
 * Designs a cage card with two fields, saves it, and prints it in two ways: as a batch for two
 * does, and from the menu of a single buck. `place` fills the card during the design, and `print`
 * returns the file's content as text, in which the walk looks for names. The second print relies
 * on the template that the first half has saved.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

/** Puts a field into the first place of the card that is still empty. */
async function place(visitor: Visitor, field: string) {
  await visitor.press('Choose');
  await visitor.choose(field);
  // Waits until the selection has closed, so that the next press reaches the card again.
  await visitor.missesNow('Select Choose');
}

/** What stands on the pages. */
async function print(visitor: Visitor): Promise<string> {
  // The press is handed over as a function because the wait for the download has to begin before
  // the press that causes it.
  const { bytes } = await visitor.savedFile(() => visitor.press('Print'));
  await visitor.reads('PDF download successfully.');
  // Latin-1 turns each byte into exactly one character, so a binary file can be searched for plain
  // text without a decoding error.
  return bytes.toString('latin1');
}

walk(
  'A card is designed, and printed for two does and for one buck from his menu',
  async ({ visitor }) => {
    await visitor.press('More');
    await visitor.press('Cage Cards');
    await visitor.sees('Hutch card');
    // Used once for the new card and once for the batch. Several controls may be called 'Edit',
    // and the last visible one is meant.
    const openActions = () => visitor.pressLast('Edit');
    await openActions();
    await visitor.press('Add New');
    await visitor.type('Name', 'Barn door');
    await visitor.press('Type');
    await visitor.choose('Breeder');
    await visitor.press('Size');
    await visitor.choose('2 x 3 business card');
    await visitor.press('Next');
    await place(visitor, 'Name');
    await place(visitor, 'Custom');
    await visitor.type('Enter text...', 'Gentle: likes dill');

    // The way back to the name costs nothing that was placed.
    await visitor.press('Back');
    await visitor.type('Name', 'Barn door card');
    await visitor.press('Next');
    await visitor.press('View');
    await visitor.sees('Gentle: likes dill');
    await visitor.press('Save');
    await visitor.sees('Barn door card');

    await openActions();
    await visitor.press('Print Batch');
    await visitor.press('Template');
    await visitor.choose('Barn door card');
    await visitor.press('Show');
    await visitor.choose('Does');
    await visitor.press(/Tansy/);
    await visitor.press(/Acorn/);
    const does = await print(visitor);
    // The text is also the assertion's message, so a failure names what is missing on the pages.
    for (const text of ['Tansy', 'Acorn', 'Gentle: likes dill']) assert.ok(does.includes(text), text);
    // This name was not picked, so it shows that the batch holds no more than the selection.
    assert.ok(!does.includes('Juniper'));

    await visitor.press('Breeder');
    await visitor.press('Menu of Boone');
    await visitor.press('Cage Card');
    await visitor.press('Barn door card');
    assert.match(await print(visitor), /Boone/);
  },
  { isSignedIn: true },
);
