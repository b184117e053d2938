/*
 * Writes, changes and deletes a breeder's note, then adds one to a litter. The breeder's note is
 * begun from the list and continued in the profile, so it must be there in both places. Its text
 * also names its menu, which is why the label changes after the edit.
 */
import { walk } from './harness/walk';

walk(
  "A breeder's note is written, changed and deleted, and so is a note of a litter",
  async ({ visitor }) => {
    await visitor.press('Breeder');
    await visitor.press('Menu of Acorn');
    await visitor.press('Notes');
    await visitor.sees('No notes created yet!');
    await visitor.pressInDialog('Add');
    // The quotation marks are there on purpose: the note's menu must still be found by a label
    // that contains them.
    await visitor.type('Descriptions', 'Eats "all" hay');
    await visitor.press('Save');
    await visitor.reads('Note saved successfully.');
    await visitor.pressInDialog('Cancel');

    await visitor.press('Acorn');
    await visitor.press('Notes');
    await visitor.press('Menu of Eats "all" hay');
    await visitor.press('Edit');
    await visitor.type('Descriptions', 'Eats little');
    await visitor.press('Save');
    await visitor.reads('Note saved successfully.');
    await visitor.press('Menu of Eats little');
    await visitor.pressInDialog('Delete');
    await visitor.sees('Do you want to delete this note?');
    await visitor.pressInDialog('Delete');
    await visitor.reads('Note deleted successfully.');
    await visitor.missesNow('Eats little');

    await visitor.press('Litter');
    await visitor.press('Harvey');
    await visitor.press('Notes');
    await visitor.press('Add');
    await visitor.type('Descriptions', 'Nest moved to the warm side');
    await visitor.press('Save');
    await visitor.reads('Note saved successfully.');
    // The litter had this note before, and it must remain beside the new one.
    await visitor.sees('Good nest, plenty of fur.');
    await visitor.sees('Nest moved to the warm side');
  },
  { isSignedIn: true },
);
