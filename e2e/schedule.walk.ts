import { strict as assert } from 'node:assert';

import type { Visitor } from './harness/Visitor';
import { walk } from './harness/walk';

/** A button of the sheet or dialog that lies on top. */
const pressOnTop = ({ page }: Visitor, button: string | RegExp) =>
  page
    .getByRole('dialog')
    .last()
    .getByRole('button', { name: button, exact: typeof button === 'string' })
    .click();

walk(
  'A birth is reported from the weeks of the schedule, and the doe is bred again',
  async ({ visitor }) => {
    await visitor.press('Tasks');
    await visitor.press('Chain');
    await visitor.press(/: Kindle,/);
    await pressOnTop(visitor, 'Edit Kindle');
    await visitor.page.getByRole('textbox', { name: /Born Live/ }).fill('6');
    await visitor.page.getByRole('textbox', { name: /Born Dead/ }).fill('0');
    await visitor.press('SAVE');
    await visitor.sees('Litter added successfully');
    await visitor.dismissMessages();
    await visitor.sees('Do you want to schedule the next breed for this doe?');
    await visitor.press('Yes');
    await visitor.sees('Schedule Breed');
    await visitor.press('Close');

    await visitor.press('Breed Plans');
    await visitor.press('Archived');
    await visitor.sees('Birthed');
  },
  { isSignedIn: true },
);

walk(
  'A new step of the breeding template comes with the next breeding',
  async ({ visitor, rabbitry }) => {
    await visitor.press('More');
    await visitor.press('Schedule Setting');
    await visitor.press('Add');
    await pressOnTop(visitor, /^Task Type/);
    await visitor.press('Custom - Heart');
    await pressOnTop(visitor, 'Save');
    await visitor.type('Name', 'Handle the doe');
    await visitor.type('Days', '10');
    await pressOnTop(visitor, 'Save');
    await visitor.sees('10 Days');

    rabbitry.fail({ match: 'POST admin/users', status: 500, body: {} });
    await visitor.press('Save');
    await visitor.sees('sorry unexpected error occurred from internal server error');
    await visitor.dismissMessages();
    await visitor.sees('Handle the doe');
    await visitor.press('Save');
    await visitor.sees('Settings save successfully');
    await visitor.dismissMessages();

    await visitor.press('Dashboard');
    await visitor.press('Add');
    await visitor.press('Breed');
    await visitor.press('Breeding has already occurred');
    await visitor.sees('Handle the doe');
    assert.equal(rabbitry.requests.filter(({ path }) => path.endsWith('/settings')).length, 2);
  },
  { isSignedIn: true },
);
