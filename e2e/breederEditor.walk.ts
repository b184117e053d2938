/*
 * Tests the editor of breeders and the weight sheet above it, mainly where something goes wrong:
 * refusals, lost connections, late answers and sheets closed too soon. The walks make the rabbitry
 * fail or wait, let the visitor act meanwhile, and compare the last request with what was typed.
 * Weights are typed in pounds and ounces but sent in ounces, the newest first. A fault without
 * `times` strikes once, while one with a high `times` lasts until `mend`.
 */
import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

async function openList(visitor: Walk['visitor']) {
  await visitor.press('Breeder');
  await visitor.sees('Acorn');
}

async function openMenu(visitor: Walk['visitor'], name: string, entry: string) {
  await visitor.press(`Menu of ${name}`);
  await visitor.press(entry);
}

/** The editor below the sheet has a button of the same name. */
const saveWeights = (visitor: Walk['visitor']) => visitor.pressInDialog('Save');

walk(
  'A doe is written down with everything about her, although the server refuses her at first',
  async ({ visitor, rabbitry, sent }) => {
    await openList(visitor);
    await visitor.press('Add');
    await visitor.press('ADD');
    // Nothing is filled in yet, so this save must stop at the missing name and leave the editor
    // open.
    await visitor.press('Save');
    await visitor.sees('The name field is required.');

    await visitor.pickFile('Add photo');
    // The photo counts as added once it can be removed; going on earlier could save the doe
    // without it.
    await visitor.control('Remove photo 1').waitFor();
    await visitor.press(/^Category/);
    await visitor.press('Show');
    await visitor.type('Name', 'Juniper');
    // The pattern is anchored so that it fits a label that is exactly ID, not one that merely
    // contains these letters.
    await visitor.type(/^ID$/, '112');
    await visitor.press('Doe');
    await visitor.type('Cage', 'C7');

    await visitor.press('Weights');
    await visitor.type('Pounds (lbs)', '9.5');
    // Leaving the pounds field lets the fraction move over: 9.5 becomes 9 lbs 8 oz, which is 152
    // ounces.
    await visitor.field('Ounces (oz)').focus();
    await visitor.press('Add');
    await visitor.sees('9 lbs 8 oz');
    // Typed, and not added before it is saved.
    await visitor.type('Pounds (lbs)', '10');
    // The sheet's save must take in the 10 pounds still standing in the fields, which become 160
    // ounces.
    await saveWeights(visitor);
    await visitor.sees(/^10 lbs 0 oz/);

    await visitor.press('Date of Birth');
    await visitor.press('Today');
    await visitor.press('Father');
    await visitor.press(/^Boone/);
    await visitor.press('Mother');
    await visitor.press(/^Acorn/);
    await visitor.type('Select Genotype', 'black');
    await visitor.press('Black(aa B_ C_ D_ E_)');
    await visitor.press('Broken');

    // Four saves follow. The first fails at the photo, the second at the ID, the third at the
    // connection, and the fourth goes through. The form must keep its contents all the way.
    rabbitry.fail({ match: 'image-host', status: 400, body: {} });
    await visitor.press('Save');
    await visitor.reads('Failed to save breeder');
    await visitor.press('Save');
    await visitor.sees('The ID 112 is already in use.');
    await visitor.type(/^ID$/, 'J1');
    rabbitry.fail({ match: 'POST admin/breeders', drop: true, times: 99 });
    await visitor.press('Save');
    await visitor.sees('Unable to connect to the internet.');
    rabbitry.mend();
    // Old messages are cleared away first, so that they can't stand before the button or be taken
    // for the answer to the next save.
    await visitor.dismissMessages();
    await visitor.press('Save');
    await visitor.reads('New Breeder Added Successfully');
    await visitor.sees('Breeders - Active');

    const { images, ...body } = sent('POST admin/breeders').at(-1) ?? {};
    // The weights are 10 × 16 = 160 and 9 × 16 + 8 = 152, the later one in front. The genotype
    // joins the ten signs of the chosen black with the `En en` that Broken adds.
    assert.deepEqual(
      [body.name, body.tattoo, body.sex, body.category_name, body.weight, body.genotype],
      ['Juniper', 'J1', 'doe', 'Show', [160, 152], 'a a B _ C _ D _ E _ En en'.split(' ')],
    );
    assert.equal((images as unknown[]).length, 1);
    // One upload was refused and one arrived; the three saves from then on share the second.
    assert.equal(sent('image/upload').length, 2, 'A photo that has arrived is not uploaded again');
  },
  { isSignedIn: true },
);

walk(
  'Neither a late answer, a slip of the thumb nor a weighing takes away what is typed into the editor',
  async ({ visitor, rabbitry, sent, answered }) => {
    await openList(visitor);
    // The breeder's details come 1.5 seconds late, so that the cage is typed before they arrive.
    rabbitry.fail({ match: '?update_weight_format', delay: 1500 });
    await openMenu(visitor, 'Acorn', 'Edit');
    await visitor.type('Cage', 'Z9');
    // Without this wait the check could be over before the late answer had its chance to overwrite
    // the cage.
    await answered(/GET admin.breeders.\d+$/);
    await visitor.goBack();
    await visitor.sees('They are not saved yet.');
    await visitor.press('Keep editing');

    await visitor.press(/^Weights/);
    await visitor.type('Pounds (lbs)', '9');
    await visitor.type('Ounces (oz)', '6');
    await saveWeights(visitor);
    await visitor.reads('Breeder Updated Successfully');
    const { weight, cage } = sent(/^PUT admin.breeders/).at(-1) ?? {};
    // The request carries the stored cage, A12, although Z9 is already typed in the editor below.
    assert.equal(cage, 'A12', 'The sheet saves the weights alone');

    await visitor.press('Save changes');
    await visitor.reads('Breeder Updated Successfully');
    const saved = sent(/^PUT admin.breeders/).at(-1);
    // The editor must send its own cage together with the weights that the sheet has just saved,
    // not the list it was opened with.
    assert.deepEqual([saved?.cage, saved?.weight], ['Z9', weight]);
    // 9 lbs 6 oz are 9 × 16 + 6 = 150 ounces.
    assert.equal((weight as number[])[0], 150);
    await visitor.sees('Cage: Z9');
  },
  { isSignedIn: true },
);

walk(
  'Each new rabbit is offered an ID of its own, also after one without a sex',
  async ({ visitor, settled }) => {
    const offered: number[] = [];
    await openList(visitor);
    for (const name of ['Pip', 'Squeak']) {
      await visitor.press('Add');
      await visitor.press('ADD');
      await visitor.type('Name', name);
      // The offered ID may arrive after the editor has opened, so it is read when the requests
      // have come to rest.
      await settled();
      offered.push(Number(await visitor.field(/^ID$/).inputValue()));
      await visitor.press('Save');
      await visitor.reads('New Breeder Added Successfully');
    }
    const [first = 0, second] = offered;
    // If the first is offered 7, the second must be offered 8. An empty field reads as 0, so two
    // empty ones fail as well.
    assert.equal(second, first + 1);
  },
  { isSignedIn: true },
);

walk(
  'On a slow line the second new rabbit is not offered the ID of the first',
  async ({ visitor, rabbitry, sent }) => {
    await openList(visitor);
    // With the lists 20 seconds behind, the second editor can't count on one that already holds
    // the first rabbit.
    rabbitry.fail({ match: 'breeders/getList', delay: 20_000, times: 9 });
    for (const name of ['Pip', 'Squeak']) {
      await visitor.press('Add');
      await visitor.press('ADD');
      await visitor.type('Name', name);
      await visitor.press('Doe');
      await visitor.press('Save');
      await visitor.reads('New Breeder Added Successfully');
    }
    // Two rabbits make two requests; one that was refused and sent again would make a third.
    assert.equal(sent('POST admin/breeders').length, 2);
  },
  { isSignedIn: true },
);

walk(
  'A save that outlasts its editor closes no other one',
  async ({ visitor, rabbitry }) => {
    await openList(visitor);
    await openMenu(visitor, 'Acorn', 'Edit');
    // The answer is held back, up to a minute, until `answer` is called with Blossom's editor
    // open.
    const answer = rabbitry.fail({ match: 'PUT admin/breeders/', delay: 60_000 });
    await visitor.press('Save changes');
    await visitor.press('Cancel');
    await openMenu(visitor, 'Blossom', 'Edit');
    await visitor.type('Cage', 'Z9');
    answer();
    await visitor.reads('Breeder Updated Successfully');
    // Acorn's late success may show its message, but Blossom's editor must still be there with its
    // unsaved cage.
    assert.equal(await visitor.field('Cage').inputValue(), 'Z9');
  },
  { isSignedIn: true },
);

walk(
  'Several breeders move into one cage and keep everything else',
  async ({ visitor, sent }) => {
    await openList(visitor);
    // A long press marks a breeder; the menu used next acts on those that are marked.
    for (const name of ['Acorn', 'Blossom']) await visitor.hold(name);
    await visitor.press('Menu of the marked breeders');
    await visitor.press('Edit');
    await visitor.sees('Empty fields will be left as is.');
    await visitor.type('Cage', 'Q1');
    await visitor.press('Save');
    await visitor.reads('Breeder Updated Successfully');
    // The time zone is taken out before the comparison, which would otherwise have to name it.
    const { breeders, timezone: _, ...fields } = sent('POST admin/breeders/multiple').at(-1) ?? {};
    assert.equal((breeders as unknown[]).length, 2);
    // Fields left alone are sent as empty strings, which stand for no change; the cage is the one
    // with a value.
    assert.deepEqual(fields, { category_id: '', prefix: '', breed: '', cage: 'Q1', sex: '', color: '' });
    await visitor.sees('Cage: Q1');
  },
  { isSignedIn: true },
);

walk(
  'A weighing outlives a refusal and a lost connection',
  async ({ visitor, rabbitry, sent }) => {
    await openList(visitor);
    await openMenu(visitor, 'Acorn', 'Weight');
    await visitor.sees('9 lbs 3 oz');
    await visitor.type('Pounds (lbs)', '9');
    await visitor.type('Ounces (oz)', '12');
    const refusal = { errors: { tattoo: ['The ID 112 is already in use.'] } };
    rabbitry.fail({ match: 'PUT admin/breeders/', status: 422, body: refusal });
    await saveWeights(visitor);
    await visitor.sees('The ID 112 is already in use.');
    rabbitry.fail({ match: 'PUT admin/breeders/', drop: true, times: 99 });
    await saveWeights(visitor);
    await visitor.sees('Unable to connect to the internet.');
    rabbitry.mend();
    await visitor.dismissMessages();
    // The weighing has to stay in the sheet after both failures, so that it can be saved without
    // typing it again.
    await visitor.sees('9 lbs 12 oz');
    await saveWeights(visitor);
    await visitor.reads('Breeder Updated Successfully');
    await visitor.missesNow('History');
    // 9 lbs 12 oz are 9 × 16 + 12 = 156 ounces, in front of the older 9 lbs 3 oz.
    assert.equal((sent(/^PUT admin.breeders/).at(-1)?.weight as number[])[0], 156);
  },
  { isSignedIn: true, size: 'tablet' },
);
