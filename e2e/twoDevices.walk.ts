/*
 * Changes the same records from two sides and checks that neither side undoes the other. `visitor`
 * works on the screen, `other` reads and changes records by their path, and `kept` supplies the
 * ids. Mostly a form is opened first, then `other` changes the record behind it, then the form is
 * saved and the result read back. The order carries the proof: a change made before the form
 * opened would be loaded along with it. The last walk deletes the records instead, and expects a
 * message and a tidy list.
 */
import { strict as assert } from 'node:assert';

import { walk } from './harness/walk';

/**
 * The two lists run in step: the date at a position belongs to the weight at the same position.
 * The newest comes first, so both must grow at the front together.
 */
type Weighed = { weight: number[]; weight_date: number[] };

walk(
  'A doe is edited, weighed and noted on here, and moved and weighed elsewhere',
  async ({ visitor, other, kept: { breeder } }) => {
    const acorn = `breeders/${breeder('Acorn').id}`;
    const read = () => other.read<Weighed & { image: unknown }>(`${acorn}?update_weight_format=true`);
    const before = await read();
    await visitor.press('Breeder');
    await visitor.pressInMenu('Menu of Acorn', 'Edit');
    await visitor.sees('Edit Breeder');
    await visitor.type('Color', 'Lilac');

    // Gets the record as it is now and returns the fields to change. The form has been open since
    // before, so it knows neither the new cage nor the weight of 77.
    await other.change(acorn, ({ weight, weight_date }: Weighed) => ({
      cage: 'Z9',
      weight: [77, ...weight],
      weight_date: [Date.now(), ...weight_date],
    }));
    await visitor.press('Weights');
    // Weights are kept in ounces: 9 pounds are 9 × 16 = 144, the number expected at the front of
    // the list below.
    await visitor.type('Pounds (lbs)', '9');
    // The weights are saved from their own sheet, ahead of the form, which is why the same message
    // is awaited twice.
    await visitor.pressInDialog('Save');
    await visitor.reads('Breeder Updated Successfully');
    await visitor.sees(/^9 lbs 0 oz/);
    await visitor.press('Save changes');
    await visitor.reads('Breeder Updated Successfully');

    const after = await read();
    // Spreading `after` into the expected record makes the fields that aren't named equal to
    // themselves. The comparison thus rests on the colour, the cage, the weights and the picture.
    // Both new weights must stand before the old ones, with the later one first.
    assert.deepEqual(after, {
      ...after,
      ...{ color: 'Lilac', cage: 'Z9', weight: [144, 77, ...before.weight] },
      image: before.image,
    });
  },
  { isSignedIn: true },
);

walk(
  'A litter, one of its kits and a task keep what somebody else has done to them',
  async ({ visitor, other, kept }) => {
    await visitor.press('Litter');
    await visitor.pressInMenu('Menu of litter 22', 'Edit');
    await visitor.type('Prefix', 'QM');
    const litter = `litters/${kept.litter('22').id}`;
    // The prefix is typed but not saved, and the open form still has the former cage. Saving must
    // not send that one back.
    await other.change(litter, { cage: 'Z9' });
    await visitor.press('Save');
    await visitor.reads('Litter save successfully');
    assert.deepEqual(pick(await other.read(litter), 'prefix', 'cage'), { prefix: 'QM', cage: 'Z9' });

    await visitor.press('Kits');
    await visitor.pressInMenu('Menu of 1703', 'Edit');
    await visitor.type('Color', 'Lilac');
    const kit = `kits/${kept.kit('1703').id}`;
    await other.change(kit, { weight: [77], weight_date: [Date.now()] });
    await visitor.press('Save');
    await visitor.missesNow('Edit Kit');
    assert.deepEqual(pick(await other.read(kit), 'color', 'weight'), { color: 'Lilac', weight: [77] });

    await visitor.press('Tasks');
    await visitor.press('Trim nails');
    await visitor.type('Name', 'Trim all nails');
    // The task still goes by its old name here, because the new one has been typed and not yet
    // saved.
    const task = `events/${kept.task('Trim nails').id}`;
    await other.change(task, { notes: 'Clippers are in the barn' });
    await visitor.press('Save');
    await visitor.reads('Task updated successfully.');
    assert.deepEqual(pick(await other.read(task), 'name', 'notes'), {
      name: 'Trim all nails',
      notes: 'Clippers are in the barn',
    });
  },
  { isSignedIn: true },
);

/**
 * Reduces a record to the named fields, so that a comparison ignores the rest. A field that the
 * record lacks comes out as undefined and doesn't match a real value.
 */
const pick = (record: Record<string, unknown>, ...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, record[name]]));

walk(
  'The ledger and the account keep what somebody else has done to them',
  async ({ visitor, other }) => {
    await visitor.press('More');
    await visitor.press('Ledger');
    await visitor.press('Menu of Pellets, 20 bags');
    await visitor.pressInDialog('Edit', 'Delete');
    await visitor.type('Amount', '99');
    // Asks for all entries at once, so that the one sought can't be on a further page.
    const page = 'ledger/entries?perPage=all';
    type Entries = { ledger: { data: { id: number; name: string; category: { id: number } }[] } };
    const { ledger } = await other.read<Entries>(page);
    // `assert.fail()` throws, so a missing entry ends the walk here and `entry` is defined from
    // now on.
    const entry = ledger.data.find(({ name }) => name === 'Pellets, 20 bags') ?? assert.fail();
    // An entry is read with its category as an object, while the change names the category by
    // `category_id`.
    const change = { ...entry, description: 'Two are torn', category_id: entry.category.id };
    await other.change(`ledger/entries/${entry.id}`, change, page);
    await visitor.pressInDialog('Save changes', 'Ledger Item');
    await visitor.reads('Ledgers Updated Successfully.');
    const saved = (await other.read<Entries>(page)).ledger.data.find(({ id }) => id === entry.id) as never;
    // The amount was typed as "99" and comes back as text with two decimals.
    assert.deepEqual(pick(saved, 'amount', 'description', 'category'), {
      ...{ amount: '99.00', description: 'Two are torn', category: entry.category },
    });

    await visitor.press('Back');
    await visitor.press('General');
    await visitor.press(/^Currency/);
    await visitor.press('Euro');
    // The key `new_1` is the same in all three maps and so joins the days, the icon and the name
    // into one step.
    const items = { days: { new_1: '3' }, icon: { new_1: 'fa-heart bg-gray' }, name: { new_1: 'Dill' } };
    // The first chain gets a single step while the form for the currency is open. Saving that form
    // must not bring back the name or the steps that it was opened with.
    await other.changeSettings(({ chains: [chain] }) => ({
      name: 'Maren Oakley',
      breedchains: { [chain?.id ?? 0]: items },
    }));
    await visitor.press('Save');
    await visitor.reads('Rabbitry information save successfully.');
    const after = await other.settings();
    assert.deepEqual(pick(after.user, 'name', 'currency'), { name: 'Maren Oakley', currency: 'EUR' });
    assert.deepEqual(
      after.chains[0]?.items.map(({ name }) => name),
      ['Dill'],
    );
  },
  { isSignedIn: true },
);

walk(
  'What is begun on one doe before the last change has ended loses nothing of it',
  async ({ visitor, other, rabbitry, kept }) => {
    const { id } = kept.breeder('Acorn');
    await visitor.press('Breeder');
    const menu = (entry: string) => visitor.pressInMenu('Menu of Acorn', entry);
    await menu('Edit');
    await visitor.sees('Edit Breeder');
    // What is begun meanwhile waits for this answer.
    const answer = rabbitry.fail({ match: 'PUT admin/breeders/', delay: 60_000 });
    await visitor.type('Color', 'Lilac');
    // The answer to this save is held until `answer()` is called further down, so the weight, the
    // note and the photo are begun while the colour is still on its way. The 60 seconds are far
    // more than those steps should take.
    await visitor.press('Save changes');
    // Leaves the form, but must not take back the save that is under way.
    await visitor.press('Cancel');

    await menu('Weight');
    await visitor.type('Pounds (lbs)', '9');
    await visitor.pressInDialog('Save');
    await visitor.pressInDialog('Cancel');

    await menu('Notes');
    await visitor.pressInDialog('Add');
    await visitor.type('Descriptions', 'Eats all hay');
    await visitor.press('Save');
    await visitor.pressInDialog('Cancel');
    await visitor.pressInDialog('Cancel', 'Litter Notes');

    await visitor.press('Acorn');
    await visitor.press(/^View all rabbit photos/);
    await visitor.pickFile('Add photo');
    await visitor.press('Upload');
    // Lets the colour's answer through, and with it whatever has been waiting behind it.
    answer();
    // The colour and the photo each tell that they are saved. Until it is read, one notice stands for both.
    await visitor.missesNow('All Photos');
    await visitor.reads('Breeder Updated Successfully');
    await visitor.press('Back');

    await menu('Archive');
    await visitor.answer('Archive');
    await visitor.reads('Acorn has been marked as archived.');
    const after = await other.read<{ color: string; weight: number[]; notes: string; images: unknown[] }>(
      `breeders/${id}`,
    );
    // One value for each change: the colour, 9 × 16 = 144 ounces, the notes as the JSON text of a
    // list, and two photos, the uploaded one among them.
    assert.deepEqual(
      [after.color, after.weight[0], after.notes, after.images.length],
      ['Lilac', 144, '["Eats all hay"]', 2],
    );
  },
  { isSignedIn: true },
);

walk(
  'A step that is added to a template joins the one that somebody else adds',
  async ({ visitor, other }) => {
    await visitor.press('More');
    await visitor.press('Schedule Setting');
    await visitor.press('Add');
    await visitor.pressInDialog(/^Task Type/);
    await visitor.press('Custom - Heart');
    await visitor.pressInDialog('Save');
    await visitor.type('Name', 'Handle the doe');
    await visitor.type('Days', '10');
    await visitor.pressInDialog('Save');
    // The step is in the form but not yet on the server, which is the moment for `other` to add
    // its own.
    await visitor.sees('10 Days');

    const [chain] = (await other.settings()).chains;
    // The steps that exist are sent along with the new one, so that the chain is passed on
    // complete.
    const items = [...(chain?.items ?? []), { id: 'new_1', name: 'Give dill', days: 3, icon: 'fa-heart' }];
    // Turns the list of steps into a map from their ids to one field: `member('days')` holds
    // `new_1: 3` for the step above. Three calls give the three maps that the settings take.
    const member = (name: 'name' | 'days' | 'icon') =>
      Object.fromEntries(items.map((item) => [item.id, item[name]]));
    const map = { name: member('name'), days: member('days'), icon: member('icon') };
    await other.changeSettings(() => ({ breedchains: { [chain?.id ?? 0]: map } }));
    await visitor.press('Save');
    await visitor.reads('Settings save successfully');
    const after = await other.settings();
    const names = after.chains[0]?.items.map(({ name }) => name) ?? [];
    // `items` already contains the step of `other`, so the visitor's adds one more. A chain that
    // had 2 steps has 3 in `items` and must end with 4.
    assert.equal(names.length, items.length + 1);
    assert.ok(names.includes('Give dill') && names.includes('Handle the doe'), names.join());
  },
  { isSignedIn: true },
);

walk(
  'A task, a breeding, a doe and a litter that somebody else has deleted leave the screen with a word',
  async ({ visitor, kept }) => {
    const { tasks, plans, breeders, litters } = kept.barn;
    // Removes each record of that name, not just the first. A Map allows entries to be deleted
    // while `forEach` goes through it.
    const forget = (records: Map<number, { id: number; name: string }>, name: string) =>
      records.forEach((record) => record.name === name && records.delete(record.id));

    await visitor.press('Tasks');
    await visitor.sees('Trim nails');
    // Comes after the list was shown, so the row is still on the screen when its menu is pressed.
    forget(tasks, 'Trim nails');
    await visitor.pressInMenu('Menu of Trim nails', 'Mark Done');
    await visitor.reads(/This task doesn't exist any more/);
    await visitor.missesNow('Trim nails');
    await visitor.press('Pregnancy check');
    // This time the record goes while its form is open, so the loss comes to light on saving.
    forget(tasks, 'Pregnancy check');
    await visitor.press('Save');
    await visitor.reads(/This task doesn't exist any more/);
    // Nothing was saved, and no form says so.
    await visitor.press('Close');
    await visitor.missesNow('Pregnancy Check Result');
    assert.equal(await visitor.hasMessage(), false);
    await visitor.press('Breed Plans');
    await visitor.press('Menu of Boone & Blossom');
    // A plan refers to its doe by id, so the name has to be looked up among the breeders. This
    // works because Blossom herself is deleted further down.
    plans.forEach(({ id, doe_id }) => breeders.get(doe_id)?.name === 'Blossom' && plans.delete(id));
    await visitor.press('Delete');
    await visitor.answer('Delete');
    await visitor.reads(/This breeding doesn't exist any more/);
    await visitor.missesNow('Blossom');

    await visitor.press('Breeder');
    await visitor.sees('Acorn');
    forget(breeders, 'Acorn');
    await visitor.press('Acorn');
    await visitor.reads(/This breeder doesn't exist any more/);
    // Just the missing doe may leave the list; the others stay.
    await visitor.sees('Blossom');
    await visitor.missesNow('Acorn');
    forget(breeders, 'Blossom');
    await visitor.pressInMenu('Menu of Blossom', 'Delete');
    await visitor.answer('Delete');
    await visitor.reads(/This breeder doesn't exist any more/);
    await visitor.missesNow('Blossom');

    await visitor.press('Litter');
    await visitor.sees('Litter: 22');
    await visitor.pressInMenu('Menu of litter 22', 'Weight');
    await visitor.type('Pounds (lbs)', '2');
    // Here the litter is found by `given_id`, the text "22" that the screen shows, while the Map
    // is keyed by `id`.
    litters.forEach(({ id, given_id }) => given_id === '22' && litters.delete(id));
    await visitor.press('Save');
    await visitor.reads(/This litter doesn't exist any more/);
    await visitor.press('Cancel');
    await visitor.missesNow('Record Litter Weight');
    // The litter is still listed after the failed weighing. Opening it brings the message again,
    // and then it has to go.
    await visitor.press('Litter: 22');
    await visitor.reads(/This litter doesn't exist any more/);
    await visitor.missesNow('Litter: 22');
  },
  { isSignedIn: true },
);
