/*
 * Follows the schedule from a planned task to its outcome: a birth reported from a task, a new
 * step in the breeding template, and the passing of days. The last walk takes over the page's
 * clock, so that days pass at once while the app stays open.
 */
import { strict as assert } from 'node:assert';

import { walk } from './harness/walk';

walk(
  'A birth is reported from the weeks of the schedule, and the doe is bred again',
  async ({ visitor }) => {
    await visitor.press('Tasks');
    await visitor.press('Chain');
    // Picks a task by its kind, since the rest of its label may change with the date.
    await visitor.press(/: Kindle,/);
    await visitor.pressInDialog('Edit Juniper: Kindle');
    await visitor.type(/Born Live/, '6');
    await visitor.type(/Born Dead/, '0');
    await visitor.press('SAVE');
    await visitor.reads('Litter added successfully');
    await visitor.sees('Do you want to schedule the next breed for this doe?');
    await visitor.press('Yes');
    await visitor.sees('Schedule Breed');
    await visitor.press('Close');

    // The reported birth should also have closed the plan, which now stands among the archived
    // ones as birthed.
    await visitor.press('Breed Plans');
    await visitor.press('Archived');
    await visitor.sees('Birthed');
  },
  { isSignedIn: true },
);

walk(
  'A new step of the breeding template comes with the next breeding',
  async ({ visitor, rabbitry, sent }) => {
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

    // Makes the save fail with an empty body, so the app has to find a message of its own.
    rabbitry.fail({ match: 'POST admin/users', status: 500, body: {} });
    await visitor.press('Save');
    await visitor.reads('sorry unexpected error occurred from internal server error');
    // The new step must still be on the screen after the failure, so that a second press can save
    // it without typing it again.
    await visitor.sees('Handle the doe');
    await visitor.press('Save');
    await visitor.reads('Settings save successfully');

    await visitor.press('Dashboard');
    await visitor.press('Add');
    await visitor.press('Breed');
    // Opens a breeding form, whose list of tasks should now include the step that was just saved.
    await visitor.press('Breeding has already occurred');
    await visitor.sees('Handle the doe');
    // Counts the failed save and the successful one, and no silent retry besides.
    assert.equal(sent('/settings').length, 2);
  },
  { isSignedIn: true },
);

walk(
  'The calendar and the weeks of the schedule follow the day',
  async ({ visitor, sent, settled }) => {
    const { clock } = visitor.page;
    // The clock is taken over before the restart, so the app sets its timers on the clock that the
    // walk moves.
    await clock.install();
    await visitor.restart();
    await visitor.press('Tasks');
    await visitor.press('Calendar');
    await settled();
    // No month is longer than 31 days, so this lands in a later month from any starting day.
    await clock.fastForward(31 * 24 * 60 * 60 * 1000);
    // Asked inside the page, because only its clock was moved. The walk's own process still has
    // the real date.
    const month = await visitor.page.evaluate(() =>
      new Date().toLocaleDateString('en-US', { month: 'short', year: 'numeric' }),
    );
    await visitor.sees(month);

    await visitor.press('Chain');
    await visitor.press(/: Kindle,/);
    await visitor.pressInDialog('Edit Juniper: Kindle');
    await visitor.type(/Born Live/, '6');
    await settled();
    const asked = () => sent(/events/).length;
    // Taken once requests have settled, so any further one comes from the change of day.
    const before = asked();
    await clock.fastForward('24:00:00');
    await settled();
    // The new day must make the app ask for its events again.
    assert.ok(asked() > before);
    // Whoever reports a birth at midnight goes on with it.
    assert.equal(await visitor.field(/Born Live/).inputValue(), '6');
  },
  { isSignedIn: true, browserOnly: 'Only there does a walk have the clock in its hand.' },
);
