import type { PageVisitor } from '../../e2e/harness/PageVisitor';

type Step = (visitor: PageVisitor) => Promise<unknown>;

export type SaveRow = {
  name: string;
  /** How many answers in a row a breeder may wait for. */
  goal: number;
  /** What is pressed from the dashboard until the form is there. */
  way: (string | RegExp)[];
  /** What is entered, one after the other. */
  entries: Step[];
  save: Step;
  /** The title of a sheet that closes without "Success" when it is saved. */
  sheet?: string;
};

const press =
  (name: string | RegExp): Step =>
  (visitor) =>
    visitor.press(name);

const type =
  (field: string | RegExp, text: string): Step =>
  (visitor) =>
    visitor.type(field, text);

const chooseDay =
  (field: string | RegExp): Step =>
  async (visitor) => {
    await visitor.press(field);
    await visitor.press('Today');
  };

/** The kits of the litter have a field each. */
const weighKit =
  (index: number): Step =>
  ({ page }) =>
    page.getByLabel('Pounds (lbs)').filter({ visible: true }).nth(index).fill('2');

/** What is saved in a barn day by day. */
export const saveRows: SaveRow[] = [
  {
    name: 'New task',
    goal: 1.5,
    way: ['Tasks', 'Add', 'Add Task'],
    entries: [type('Name', 'Shear'), chooseDay(/^Date/), type('Note', 'Both sides')],
    save: press('Save'),
  },
  {
    name: 'Birth',
    goal: 1.5,
    way: ['Tasks', 'Kindle'],
    entries: [chooseDay(/^Date/), type('#Born Live Kits', '6'), type('#Born Dead Kits', '1')],
    save: press('SAVE'),
  },
  {
    name: 'Pregnancy check',
    goal: 1.5,
    way: ['Tasks', 'Pregnancy check'],
    entries: [chooseDay(/^Pregnancy Check Date/), press('Pregnant')],
    save: press('Save'),
  },
  {
    name: 'Bill',
    goal: 1.5,
    way: ['More', 'Ledger', 'Add', 'EXPENSES'],
    entries: [chooseDay(/^Date/), type('Name', 'Straw'), type('Amount', '12')],
    save: (visitor) => visitor.pressInDialog('Add', 'Ledger Item'),
  },
  {
    name: 'Ailment',
    goal: 1.5,
    way: ['More', 'Health', 'Add', 'ADD'],
    entries: [type('Ailments', 'Bloat'), type('Symptoms', 'Hard belly'), type('Notes', 'No appetite')],
    save: press('Save'),
  },
  {
    name: 'New breeder',
    goal: 1.5,
    way: ['Breeder', 'Add', 'ADD'],
    entries: [type('Name', 'Juniper'), press('Doe'), chooseDay('Date of Birth'), type('Cage', 'C7')],
    save: press('Save'),
  },
  {
    name: 'Weighing of a breeder',
    goal: 2.5,
    way: ['Breeder', 'Menu of Acorn', 'Weight'],
    entries: [type('Pounds (lbs)', '9'), type('Ounces (oz)', '12')],
    save: (visitor) => visitor.pressInDialog('Save'),
  },
  {
    name: 'Edited task',
    goal: 2.5,
    way: ['Tasks', 'Trim nails'],
    entries: [chooseDay(/^Date/), type('Note', 'Both sides')],
    save: press('Save'),
  },
  {
    name: 'Litter, kit by kit',
    goal: 2.5,
    way: ['Tasks', 'Weigh litter'],
    entries: [chooseDay(/^Date/), ...[0, 1, 2, 3].map(weighKit)],
    save: press('Save'),
    sheet: 'Record Litter Weight',
  },
];
