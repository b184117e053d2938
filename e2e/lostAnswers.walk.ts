/*
 * Checks what happens when the server has done its work but its answer never arrives. The failure
 * is switched on with rabbitry.fail, the visitor saves and reads that there is no connection, and
 * rabbitry.mend ends it. After that either the same form is saved again and must not leave a
 * second copy, or the form is cancelled and the lists behind must show the change anyway. Results
 * are read from the screen, through a second client, or straight from the records kept in the
 * barn.
 */
import { strict as assert } from 'node:assert';
import { isDeepStrictEqual } from 'node:util';

import { type Walk, walk } from './harness/walk';

const lost = 'Unable to connect to the internet';

type Visitor = Walk['visitor'];
/**
 * One form for the last walk. records names the collection whose size is compared, fill opens the
 * form and enters the data, and save sends it. The walk calls save twice, so it must work again on
 * a form that has stayed open.
 */
type Form = {
  records: 'breeders' | 'litters' | 'ledger' | 'tasks' | 'plans' | 'ailments' | 'treatments' | 'contacts';
  fill: (visitor: Visitor) => Promise<void>;
  save: (visitor: Visitor) => Promise<void>;
  /** What the user changes before the second try. */
  correct?: (visitor: Visitor) => Promise<void>;
  /** An older record may look the same. */
  isAsked?: boolean;
  /**
   * Read after the second save, which is the first one whose answer arrives.
   */
  success: string;
  /**
   * Fields the stored record must hold in the end, so with the corrected values where there is a
   * correction. Its other fields are not compared.
   */
  is: object;
};

async function openFromMenu(visitor: Visitor, entry: string) {
  await visitor.press('More');
  await visitor.press(entry);
  await visitor.press('Add');
}

/**
 * Shared by the forms whose button reads Save; the ledger and the breeding plan bring their own.
 */
const save = (visitor: Visitor) => visitor.press('Save');

const forms: Form[] = [
  {
    records: 'breeders',
    async fill(visitor) {
      await visitor.press('Breeder');
      await visitor.press('Add');
      await visitor.press('ADD');
      await visitor.type('Name', 'Juniper');
      await visitor.type(/^ID$/, '900');
    },
    save,
    // The record from the first try already has 900. The second save must turn that into 901 and
    // not add another breeder.
    correct: (visitor) => visitor.type(/^ID$/, '901'),
    success: 'New Breeder Added Successfully',
    is: { name: 'Juniper', tattoo: '901' },
  },
  {
    records: 'ledger',
    async fill(visitor) {
      await openFromMenu(visitor, 'Ledger');
      await visitor.press('EXPENSES');
      await visitor.pressInDialog(/^Date/, 'Ledger Item');
      await visitor.press('Today');
      await visitor.type('Name', 'Hay');
      await visitor.type('Amount', '40');
    },
    save: (visitor) => visitor.pressInDialog('Add', 'Ledger Item'),
    // The first try stores 40, so finding 45 afterwards proves that the correction reached the
    // record that was already there.
    correct: (visitor) => visitor.type('Amount', '45'),
    isAsked: true,
    success: 'Ledgers Created Successfully.',
    is: { name: 'Hay', amount: 45 },
  },
  {
    records: 'contacts',
    async fill(visitor) {
      await openFromMenu(visitor, 'Contact');
      await visitor.type('Name', 'Dr. Quill');
    },
    save,
    isAsked: true,
    success: 'Contact',
    is: { name: 'Dr. Quill' },
  },
  {
    records: 'ailments',
    async fill(visitor) {
      await openFromMenu(visitor, 'Health');
      await visitor.press('ADD');
      await visitor.type('Ailments', 'Bloat');
    },
    save,
    isAsked: true,
    success: 'Ailments Added Successfully',
    is: { name: 'Bloat' },
  },
  {
    records: 'tasks',
    async fill(visitor) {
      await visitor.press('Dashboard');
      await visitor.press('Add');
      await visitor.press('Add Task');
      await visitor.type('Name', 'Clean the barn');
    },
    save,
    isAsked: true,
    success: 'Task created successfully.',
    is: { name: 'Clean the barn' },
  },
  {
    records: 'plans',
    async fill(visitor) {
      await visitor.press('Breeder');
      await visitor.press('Clementine');
      await visitor.press('Breeder menu');
      await visitor.pressInDialog('Breed');
      await visitor.press(/^Buck/);
      await visitor.choose(/^Boone : /);
      await visitor.press('Save Selection');
      // The picker has to be closed before SAVE is pressed on the form behind it.
      await visitor.missesNow('Save Selection');
    },
    save: (visitor) => visitor.press('SAVE'),
    isAsked: true,
    success: 'Breeding tasks created successfully.',
    is: { missed: 0 },
  },
  {
    records: 'litters',
    async fill(visitor) {
      await visitor.press('Litter');
      await visitor.press('Add');
      await visitor.press('Doe');
      await visitor.press(/^Daisy : /);
      await visitor.press('Save Selection');
      await visitor.type('Litter ID', 'SPRING');
      await visitor.type('# Live Kits', '3');
    },
    save,
    success: 'Litter save successfully',
    is: { given_id: 'SPRING' },
  },
];

walk(
  'What is saved again after a lost answer is there once',
  async ({ visitor, other, rabbitry, kept }) => {
    type Doe = { weight: number[]; new_notes: { value: string }[] };
    const { id } = kept.breeder('Acorn');
    // Reads the doe afresh at each call, through the second client, so the result does not depend
    // on what the visitor's screen holds.
    const acorn = () => other.read<Doe>(`breeders/${id}?update_weight_format=true`);
    const before = await acorn();

    await visitor.press('Breeder');
    await visitor.press('Menu of Acorn');
    await visitor.press('Weight');
    await visitor.type('Pounds (lbs)', '9');
    // times leaves room for repeated attempts, so that none of them gets an answer before mend()
    // is called.
    rabbitry.fail({ match: 'PUT admin/breeders', loseAnswer: true, times: 9 });
    await visitor.pressInDialog('Save');
    await visitor.reads(lost);
    rabbitry.mend();
    await visitor.pressInDialog('Save');
    await visitor.reads('Breeder Updated Successfully');
    // Weights are kept in ounces with the newest first: 9 pounds × 16 = 144. Comparing the whole
    // list also catches a second 144 from the repeated save.
    assert.deepEqual((await acorn()).weight, [144, ...before.weight]);

    await visitor.press('Menu of Acorn');
    await visitor.press('Notes');
    await visitor.pressInDialog('Add');
    await visitor.type('Descriptions', 'Calm');
    rabbitry.fail({ match: 'PUT admin/breeders', loseAnswer: true, times: 9 });
    await visitor.press('Save');
    await visitor.reads(lost);
    rabbitry.mend();
    await visitor.press('Save');
    await visitor.reads('Note saved successfully.');
    // The list must hold just this one note, which also relies on Acorn having none at the start.
    assert.deepEqual(
      (await acorn()).new_notes.map(({ value }) => value),
      ['Calm'],
    );
  },
  { isSignedIn: true },
);

walk(
  'A template task whose answer was lost stands in the template once',
  async ({ visitor, other, rabbitry }) => {
    await visitor.press('More');
    await visitor.press('Schedule Setting');
    await visitor.press('Add');
    await visitor.pressInDialog(/^Task Type/);
    await visitor.press('Custom - Heart');
    await visitor.pressInDialog('Save');
    await visitor.type('Name', 'Handle the doe');
    await visitor.type('Days', '10');
    await visitor.pressInDialog('Save');
    await visitor.sees('10 Days');
    // Set only now, after the dialog's own saves, so that it is the save of the whole template
    // that loses its answer.
    rabbitry.fail({ match: 'POST admin/users', loseAnswer: true, times: 9 });
    await visitor.press('Save');
    await visitor.reads(lost);
    rabbitry.mend();
    await visitor.press('Save');
    await visitor.reads('Settings save successfully');
    const { chains } = await other.settings();
    // The items of all chains are put into one list, so a copy that landed in another chain would
    // be counted too.
    const names = chains.flatMap(({ items }) => items.map(({ name }) => name));
    assert.equal(names.filter((name) => name === 'Handle the doe').length, 1);
  },
  { isSignedIn: true },
);

walk(
  'What became of a litter, its kits and a doe stands in the lists behind, although the answers were lost',
  async ({ visitor, rabbitry, sent, settled }) => {
    await visitor.press('Litter');
    await visitor.press('Sort');
    await visitor.press('Age (desc)');
    await visitor.press('Add');
    await visitor.press('Doe');
    await visitor.press(/^Daisy : /);
    await visitor.press('Save Selection');
    await visitor.type('Litter ID', 'SPRING');
    await visitor.type('# Live Kits', '3');
    rabbitry.fail({ match: 'POST admin/litters', loseAnswer: true, times: 9 });
    await visitor.press('Save');
    await visitor.reads(lost);
    rabbitry.mend();
    // The form is given up and not saved again, so the list has to learn of the new litter without
    // a successful answer.
    await visitor.press('Cancel');

    await visitor.press('Litter: SPRING');
    // The litter's three kits are SPRING01 to SPRING03, and each meets a different fate: the first
    // becomes a breeder, the second is fostered, the third is sold.
    await visitor.press('Menu of SPRING01');
    await visitor.pressInDialog('Breeder');
    rabbitry.fail({ match: 'makeBreeder', loseAnswer: true, times: 9 });
    await visitor.press('Yes');
    await visitor.reads(lost);
    await visitor.control('Transformed to breeder').waitFor();
    rabbitry.mend();

    await visitor.press('Menu of SPRING02');
    await visitor.pressInDialog('Foster');
    await visitor.press('Select Foster Litter');
    await visitor.press('Litter 18');
    rabbitry.fail({ match: 'foster-update', loseAnswer: true, times: 9 });
    await visitor.press('Save');
    await visitor.reads(lost);
    rabbitry.mend();
    await visitor.press('Cancel');
    // The mark on the kit must appear although the form was cancelled after the lost answer.
    await visitor.control('Foster').waitFor();

    await visitor.press('Litter menu');
    await visitor.pressInDialog('Sell');
    await visitor.type('Price of SPRING03', '20');
    rabbitry.fail({ match: '/sell', loseAnswer: true, times: 9 });
    await visitor.press('Save');
    await visitor.reads(lost);
    rabbitry.mend();
    await visitor.press('Cancel');
    await visitor.control('Sold').waitFor();

    await visitor.press('Back');
    await visitor.press('Menu of litter SPRING');
    await visitor.pressInDialog('Archive');
    rabbitry.fail({ match: '/archive', loseAnswer: true, times: 9 });
    await visitor.answer('Yes');
    await visitor.reads(lost);
    await visitor.missesNow('Litter: SPRING');

    // The failure for '/archive' has not been mended yet, so it also takes the answer to archiving
    // Acorn below.
    await visitor.press('Breeder');
    await visitor.press('Menu of Acorn');
    await visitor.press('Archive');
    await visitor.answer('Archive');
    await visitor.reads(lost);
    await visitor.missesNow('Acorn');

    // While the server is away, asking again would only say so once more. So would a list that is still on its way.
    rabbitry.mend();
    await settled();
    rabbitry.fail({ drop: true, times: 99 });
    // The requests for the list are counted before the failed archiving and again after a pause;
    // the two numbers must be equal.
    const asked = sent(/GET admin.breeders/).length;
    await visitor.press('Menu of Blossom');
    await visitor.press('Archive');
    await visitor.answer('Archive');
    await visitor.reads(lost);
    await visitor.pause(500);
    assert.equal(sent(/GET admin.breeders/).length, asked);
  },
  { isSignedIn: true },
);

walk(
  'A new record whose answer was lost is there once, with what was entered last',
  async ({ visitor, rabbitry, kept: { barn } }) => {
    // All forms run in one session, so each fill starts by pressing a tab or menu entry and must
    // find its way from wherever the form before it ended.
    for (const { records, fill, save, correct, isAsked, success, is } of forms) {
      await fill(visitor);
      const before = barn[records].size;
      rabbitry.fail({ match: 'POST admin', loseAnswer: true, times: 99 });
      await save(visitor);
      await visitor.reads(lost);
      rabbitry.mend();
      // A browser repeats a request by itself when its connection breaks.
      const { size } = barn[records];
      // The first try must have reached the barn although its answer was lost. The size after it,
      // not the one before, is the mark for the second try: with 10 records before and 11 now, 11
      // must remain.
      assert.ok(size > before, records);
      await correct?.(visitor);
      await save(visitor);
      // These forms ask before they finish, since a record that looks the same is already there.
      // No is the answer after which the count must not have grown.
      if (isAsked) {
        await visitor.sees(/Do you want to add another/);
        await visitor.press('No');
      }
      await visitor.reads(success);
      assert.equal(barn[records].size, size, records);
      // Values come in the order they were added, so cutting off the first ones leaves what this
      // form made.
      const made = [...barn[records].values()].slice(before);
      // Laying the expected fields over a record changes nothing only if it already holds them. A
      // ledger record still at 40 would become 45 here, differ from itself and not count.
      assert.ok(made.some((record) => isDeepStrictEqual({ ...record, ...is }, record)));
    }
  },
  { isSignedIn: true },
);
