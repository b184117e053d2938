import { strict as assert } from 'node:assert';

import { walk } from './harness/walk';

const lost = 'Unable to connect to the internet';

walk(
  'What is saved again after a lost answer is there once',
  async ({ visitor, other, rabbitry }) => {
    type Doe = { id: number; name: string; weight: number[]; new_notes: { value: string }[] };
    const { does } = await other.read<{ does: Doe[] }>('breeders/getList');
    const { id } = does.find(({ name }) => name === 'Acorn') ?? assert.fail();
    const acorn = () => other.read<Doe>(`breeders/${id}?update_weight_format=true`);
    const before = await acorn();

    await visitor.press('Breeder');
    await visitor.press('Menu of Acorn');
    await visitor.press('Weight');
    await visitor.type('Pounds (lbs)', '9');
    rabbitry.fail({ match: 'PUT admin/breeders', loseAnswer: true, times: 9 });
    await visitor.pressInDialog('Save');
    await visitor.reads(lost);
    rabbitry.mend();
    await visitor.pressInDialog('Save');
    await visitor.reads('Breeder Updated Successfully');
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
    rabbitry.fail({ match: 'POST admin/users', loseAnswer: true, times: 9 });
    await visitor.press('Save');
    await visitor.reads(lost);
    rabbitry.mend();
    await visitor.press('Save');
    await visitor.reads('Settings save successfully');
    type Settings = { chains: { items: { name: string }[] }[] };
    const { chains } = await other.read<Settings>('users/settings/getDataCurrent');
    const names = chains.flatMap(({ items }) => items.map(({ name }) => name));
    assert.equal(names.filter((name) => name === 'Handle the doe').length, 1);
  },
  { isSignedIn: true },
);

walk(
  'A birth and a new breeder whose answers were lost stand in the lists behind',
  async ({ visitor, rabbitry }) => {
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
    await visitor.press('Cancel');

    await visitor.press('Litter: SPRING');
    await visitor.press('Menu of SPRING01');
    await visitor.pressInDialog('Breeder');
    rabbitry.fail({ match: 'makeBreeder', loseAnswer: true, times: 9 });
    await visitor.press('Yes');
    await visitor.reads(lost);
    await visitor.control('Transformed to breeder').waitFor();
  },
  { isSignedIn: true },
);
