import { strict as assert } from 'node:assert';

import { walk } from './harness/walk';

walk(
  'The work of the day is recorded where its tasks are listed',
  async ({ visitor, sent, answered }) => {
    await visitor.press('Tasks');
    await visitor.press('Weigh litter');
    await visitor.sees('Record Litter Weight');
    await visitor.type('Pounds (lbs)', '2.5');
    await visitor.press('Save');
    await visitor.missesNow('Record Litter Weight');
    await answered('/close');
    assert.equal(sent(/^POST .*weigh$/).length, 1);
    assert.equal(sent('/close').length, 1);

    await visitor.press('Pregnancy check');
    await visitor.press('Birth');
    await visitor.press('Save');
    await visitor.reads('Pregnancy check update successfully');
    await visitor.press('Yes');
    // The litter's ID comes from the server.
    await answered(/users.nextLitterId/);
    await visitor.type('#Born Live Kits', '6');
    await visitor.type('#Born Dead Kits', '1');
    await visitor.press('SAVE');
    await visitor.reads('Litter added successfully');
    await visitor.missesNow('Report Birth');
    assert.equal(sent('POST admin/litters').length, 1);
  },
  { isSignedIn: true },
);

walk(
  'A task is opened from its day in the calendar, and ticked off among the notifications',
  async ({ visitor, sent }) => {
    await visitor.press('Tasks');
    await visitor.press('Calendar');
    await visitor.press(/, \d tasks$/);
    await visitor.press(/^Edit /);
    await visitor.missesNow('Done');
    await visitor.press(/^(Close|Cancel)$/);

    await visitor.press('Dashboard');
    await visitor.press('Notifications, some are new');
    await visitor.sees(/You currently have \d+ tasks/);
    await visitor.hold('Trim nails');
    await visitor.press('Mark task complete');
    await visitor.missesNow('Trim nails');
    assert.equal(sent('/close').length, 1);
    await visitor.press('Cancel');
    await visitor.control('Notifications').waitFor();
  },
  { isSignedIn: true },
);
