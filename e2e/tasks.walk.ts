/*
 * Does the work of a day from the places that list it: the tasks, the calendar, the notifications
 * and the search. The screen shows what the visitor gets to see, while the counts of sent requests
 * show what was recorded and that nothing went out twice. Where a count or a step depends on the
 * server, the walk first waits for its answer.
 */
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
    // The dialog can be gone before the task is closed, so the count of "/close" has to wait for
    // this answer.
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
    // The pattern wants a comma, a single digit and the plural, so ", 3 tasks" fits, but ", 1
    // task" and ", 12 tasks" don't.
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

walk(
  'A litter that was weighed from the notifications needs no second weighing to be done with',
  async ({ visitor, sent, answered }) => {
    await visitor.press('Notifications, some are new');
    await visitor.press(/: Weigh litter$/);
    await visitor.type('Pounds (lbs)', '2.5');
    await visitor.press('Save');
    await visitor.missesNow('Record Litter Weight');
    await visitor.press('Cancel');

    await visitor.press('Tasks');
    await visitor.press('Menu of Weigh litter');
    await visitor.press('Mark Done');
    await answered('/close');
    // Counts over the whole walk: the one weighing is that from the notifications, and "Mark Done"
    // has added none.
    assert.equal(sent(/^POST .*weigh$/).length, 1);
  },
  { isSignedIn: true },
);

walk(
  'What was due today is late in the morning, without a request',
  async ({ visitor, sent, answered }) => {
    const { clock } = visitor.page;
    // Has to come before the restart, so that the app starts with the clock that is moved later.
    await clock.install();
    await visitor.restart();
    await visitor.press('Tasks');
    await visitor.search('Clean the drop pans');
    await visitor.missesNow('Trim nails');
    await visitor.sees('today');
    // The device's own rows are there before the search has its answer.
    await answered(/events/);
    await visitor.pause(1000);
    await answered(/events/);
    // A function, because the requests have to be counted afresh once the day has passed.
    const asked = () => sent(/events/).length;
    const before = asked();
    // A task due today is a day late after this jump. As the count must not grow, "expired" has to
    // be worked out on the device.
    await clock.fastForward('24:00:00');
    await visitor.sees('expired');
    assert.equal(asked(), before);
  },
  { isSignedIn: true, browserOnly: 'Only there does a walk have the clock in its hand.' },
);
