import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

type Visitor = Walk['visitor'];

async function chooseParent(visitor: Visitor, field: RegExp, name: string) {
  await visitor.press(field);
  await visitor.page.getByRole('radio', { name: new RegExp(`^${name} : `) }).click();
  await visitor.press('Save Selection');
  await visitor.missesNow('Save Selection');
}

/** What was sent to addresses that end so. */
const sent = (rabbitry: Walk['rabbitry'], end: string) =>
  rabbitry.requests
    .filter(({ path, method }) => path.endsWith(end) && method !== 'GET')
    .map(({ body }) => body);

walk(
  'A doe is bred, and her litter is found at the pregnancy check',
  async ({ visitor, rabbitry }) => {
    await visitor.press('Breeder');
    await visitor.press('Clementine');
    await visitor.sees('KITS TO DATE');
    await visitor.press('Tasks');
    await visitor.sees('No tasks yet!');
    await visitor.press('Breeder menu');
    await visitor.press('Breed');
    await visitor.press('Breeding has already occurred');
    await visitor.sees('Put in nest box');
    await visitor.press('SAVE');
    await visitor.sees('The buck field is required.');
    await chooseParent(visitor, /^Buck/, 'Boone');
    await visitor.press('SAVE');
    await visitor.sees('Breeding has been scheduled.');
    await visitor.dismissMessages();
    assert.equal(sent(rabbitry, 'makeBreedPlan')[0]?.is_future_breeding, false);
    await visitor.sees('Put in nest box');

    await visitor.press('Pregnancy check');
    await visitor.press('Birth');
    await visitor.press('Save');
    await visitor.sees('Pregnancy check update successfully');
    await visitor.dismissMessages();
    await visitor.press('Yes');
    await visitor.sees('Report Birth');
    await visitor.type('#Born Live Kits', '7');
    await visitor.type('#Born Dead Kits', '0');
    await visitor.press('SAVE');
    await visitor.sees('Litter added successfully');
    await visitor.dismissMessages();
    const [report] = sent(rabbitry, 'admin/litters');
    assert.equal(report?.kits_amount, '7');
    assert.ok(report?.breedplan);
  },
  { isSignedIn: true },
);

walk(
  'A litter that is born without a network is reported when it is back',
  async ({ visitor, rabbitry }) => {
    await visitor.press('Tasks');
    await visitor.sees('Kindle');
    await visitor.cutNetwork();
    await visitor.press('Kindle');
    await visitor.type('Litter ID', 'Barn-1');
    await visitor.type('#Born Live Kits', '5');
    await visitor.type('#Born Dead Kits', '1');
    await visitor.press('SAVE');
    await visitor.sees('Litter added successfully');
    await visitor.dismissMessages();
    assert.equal(sent(rabbitry, 'admin/litters').length, 0);

    await visitor.restoreNetwork();
    await visitor.sees('Litter born successfully');
    await visitor.dismissMessages();
    assert.deepEqual(
      sent(rabbitry, 'admin/litters').map((report) => report?.given_id),
      ['Barn-1'],
    );
  },
  { isSignedIn: true },
);
