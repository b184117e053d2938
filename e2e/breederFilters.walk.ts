/*
 * Checks two sheets that lie over other pages: the filters of the breeder list, and the form that
 * adds a missing parent from within the editor. Both must leave the page beneath as it was until
 * they are confirmed.
 */
import { walk } from './harness/walk';

walk(
  'Filters narrow the list of breeders only when they are applied',
  async ({ visitor }) => {
    await visitor.press('Breeder');
    await visitor.sees('Blossom');
    await visitor.press('Filter By');
    await visitor.type('Breed', 'Rex');
    // Blossom doesn't fit the breed just typed, so she would vanish if Cancel applied it.
    await visitor.press('Cancel');
    await visitor.sees('Blossom');

    await visitor.press('Filter By');
    await visitor.type('Breed', 'Rex');
    await visitor.press('Doe');
    await visitor.press(/^Category/);
    await visitor.press('Breeding stock');
    await visitor.press('Apply');
    await visitor.missesNow('Blossom');
    await visitor.sees('Acorn');

    await visitor.press('Filter By');
    // Reset takes effect at once, without a press on Apply.
    await visitor.press('Reset');
    await visitor.sees('Blossom');
  },
  { isSignedIn: true },
);

walk(
  'A parent who is not in the records yet is added on the way',
  async ({ visitor, rabbitry }) => {
    await visitor.press('Breeder');
    await visitor.sees('Acorn');
    await visitor.press('Add');
    await visitor.press('ADD');
    await visitor.press('Mother');
    await visitor.press('Add');
    await visitor.type('Name', 'Clover');
    await visitor.type(/^ID$/, '112');
    // The form is sent by the Enter key here and by its button at the end, so both ways are
    // covered.
    await visitor.pressEnter();
    await visitor.reads('The ID 112 is already in use.');
    await visitor.type(/^ID$/, 'C1');
    // A browser repeats a request whose connection was cut, so one fault isn't enough.
    rabbitry.fail({ match: 'POST admin/breeders', drop: true, times: 99 });
    await visitor.pressEnter();
    await visitor.sees('Unable to connect to the internet.');
    rabbitry.mend();
    await visitor.dismissMessages();
    await visitor.pressInDialog('Add');
    await visitor.sees('Clover : C1');
    // Adding the mother closes her form alone; the new breeder's editor is still open beneath.
    await visitor.sees('Add New Breeder');
  },
  { isSignedIn: true, size: 'tablet' },
);
