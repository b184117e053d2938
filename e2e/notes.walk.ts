import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

async function readsAndGoesOn(visitor: Visitor, message: string) {
  await visitor.sees(message);
  await visitor.dismissMessages();
}

/** The sheet in front is the last one. */
const pressInSheet = ({ page }: Visitor, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).last().click();

walk(
  "A breeder's note is written, changed and deleted, and so is a note of a litter",
  async ({ visitor }) => {
    await visitor.press('Breeder');
    await visitor.press('Menu of Acorn');
    await visitor.press('Notes');
    await visitor.sees('No notes created yet!');
    await pressInSheet(visitor, 'Add');
    await visitor.type('Descriptions', 'Eats "all" hay');
    await visitor.press('Save');
    await readsAndGoesOn(visitor, 'Note saved successfully.');
    await pressInSheet(visitor, 'Cancel');

    await visitor.press('Acorn');
    await visitor.press('Notes');
    await visitor.press('Menu of Eats "all" hay');
    await visitor.press('Edit');
    await visitor.type('Descriptions', 'Eats little');
    await visitor.press('Save');
    await readsAndGoesOn(visitor, 'Note saved successfully.');
    await visitor.press('Menu of Eats little');
    await pressInSheet(visitor, 'Delete');
    await visitor.sees('Do you want to delete this note?');
    await pressInSheet(visitor, 'Delete');
    await readsAndGoesOn(visitor, 'Note deleted successfully.');
    await visitor.missesNow('Eats little');

    await visitor.press('Litter');
    await visitor.press('Harvey');
    await visitor.press('Notes');
    await visitor.press('Add');
    await visitor.type('Descriptions', 'Nest moved to the warm side');
    await visitor.press('Save');
    await readsAndGoesOn(visitor, 'Note saved successfully.');
    await visitor.sees('Good nest, plenty of fur.');
    await visitor.sees('Nest moved to the warm side');
  },
  { isSignedIn: true },
);
