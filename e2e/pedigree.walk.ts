/*
 * The walks open Acorn's pedigree, work on it through its menus, and check the outcome in what is
 * shown, sent or saved as a file. They share `openPedigree` as their start, which is done once
 * `GENOTYPE` can be seen. Where a parent's card has to be pressed next, `seesParents` comes in
 * between.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

async function openPedigree(visitor: Visitor) {
  await visitor.press('Breeder');
  await visitor.press('Menu of Acorn');
  await visitor.press('Pedigree');
  await visitor.sees('GENOTYPE');
}

/** Draws the tree so small that the parents stand beside their child. */
async function seesParents(visitor: Visitor) {
  // This only zooms. Whether the parents are within reach shows in the press on `Details of Finch`
  // that follows.
  for (let step = 0; step < 4; step += 1) await visitor.press('Zoom out');
}

walk(
  'A doe is traced back through her father, keeps a note, and has her pedigree on paper',
  async ({ visitor, sent }) => {
    await openPedigree(visitor);
    await visitor.press('Show notes');
    await visitor.type(/^Note$/, 'Builds her nest on day 28');
    await visitor.press('Add Note');
    await visitor.reads('Pedigree notes created successfully.');
    const notes = sent(/^PUT/).map((entry) => entry.notes);
    // The notes travel as one text that holds a JSON list, and a single PUT is expected.
    assert.deepEqual(notes, ['["Builds her nest on day 28"]']);

    await visitor.press('More actions');
    const { bytes } = await visitor.savedFile(() => visitor.press('Generate PDF'));
    // In latin1 each byte becomes one character, so the binary parts of the PDF don't get in the
    // way of the search.
    assert.match(bytes.toString('latin1'), /Acorn/);
    await visitor.reads(/PDF (download|shared) successfully/);

    await seesParents(visitor);
    await visitor.press('Details of Finch');
    await visitor.press('Menu of Finch');
    await visitor.press('View Pedigree');
    // The father is now the first card, and his own father the next.
    await visitor.missesNow('Acorn');
    await visitor.press('Details of Copper');
  },
  { isSignedIn: true },
);

walk(
  'Pedigrees are drawn as their breeder likes them',
  async ({ visitor }) => {
    await openPedigree(visitor);
    await visitor.press('Pedigree settings');
    await visitor.press('Vertical');
    await visitor.press('Content');
    await visitor.press('Color');
    await visitor.press('No. of generations');
    await visitor.press('3');
    await visitor.press('Save changes');
    await visitor.sees('HO Finch');
    await visitor.missesNow('CASTOR');

    // The settings have to outlast a restart, not just the screen on which they were saved.
    await visitor.restart();
    await visitor.press('Breeder');
    await visitor.press('Acorn');
    await visitor.press('Pedigree');
    await visitor.sees('HO Copper');
    await visitor.missesNow('Tamarack Sorrel');
  },
  { isSignedIn: true },
);

walk(
  'A father is written down again, and a mother taken from the herd',
  async ({ visitor }) => {
    await openPedigree(visitor);
    await seesParents(visitor);
    await visitor.press('Details of Finch');
    await visitor.press('Menu of Finch');
    await visitor.press('Edit');
    await visitor.type(/^Name$/, 'Robin');
    // Moves on to the mother without saving the father. `Robin` is looked for only after the
    // `Save` in her form.
    await visitor.press('Next: Maple');
    await visitor.press('Import data from existing breeder');
    await visitor.press(/^Breeder\s*Maple$/);
    await visitor.press('Ivy');
    await visitor.press('Save');
    // She has come back as the server's own answer.
    await visitor.sees(/Ivy - Generation 2 - Doe/);
    await visitor.press('Close');
    await visitor.missesNow('Edit Entry');
    await visitor.sees('Robin');
    await visitor.press('Details of Ivy');
  },
  { isSignedIn: true },
);
