import { strict as assert } from 'node:assert';

import { type Walk, walk } from './harness/walk';

/** What was sent to addresses that end so. */
const sent = (rabbitry: Walk['rabbitry'], end: string) =>
  rabbitry.requests.filter(({ path }) => path.endsWith(end)).map(({ body }) => body);

walk(
  'The work of the day is recorded where its tasks are listed',
  async ({ visitor, rabbitry }) => {
    await visitor.press('Tasks');
    await visitor.press('Weigh litter');
    await visitor.sees('Record Litter Weight');
    await visitor.type('Pounds (lbs)', '2.5');
    await visitor.press('Save');
    await visitor.missesNow('Record Litter Weight');
    assert.equal(sent(rabbitry, '/weigh').length, 1);
    assert.equal(sent(rabbitry, '/close').length, 1);

    await visitor.press('Pregnancy check');
    await visitor.press('Birth');
    await visitor.press('Save');
    await visitor.sees('Pregnancy check update successfully');
    await visitor.dismissMessages();
    await visitor.press('Yes');
    await visitor.type('#Born Live Kits', '6');
    await visitor.type('#Born Dead Kits', '1');
    await visitor.press('SAVE');
    await visitor.sees('Litter added successfully');
    await visitor.dismissMessages();
    await visitor.missesNow('Report Birth');
    assert.equal(sent(rabbitry, 'admin/litters').length, 1);
  },
  { isSignedIn: true },
);

walk(
  'A task is opened from its day in the calendar, and ticked off among the notifications',
  async ({ visitor, rabbitry }) => {
    await visitor.press('Tasks');
    await visitor.press('Calendar');
    await visitor.press(/, \d tasks$/);
    await visitor.press(/^Edit /);
    await visitor.missesNow('Done');
    await visitor.press(/^(Close|Cancel)$/);

    await visitor.press('Dashboard');
    await visitor.press('Notifications, some are new');
    await visitor.sees(/You currently have \d+ tasks/);
    await visitor.control('Trim nails').click({ delay: 700 });
    await visitor.press('Mark task complete');
    await visitor.missesNow('Trim nails');
    assert.equal(sent(rabbitry, '/close').length, 1);
    await visitor.press('Cancel');
    await visitor.control('Notifications').waitFor();
  },
  { isSignedIn: true },
);
