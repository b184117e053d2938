/*
 * Puts the app through failing servers, lost connections and a full storage, and checks that the
 * visitor is told or can carry on. Faults are set on the rabbitry for the requests that match, or
 * the connection is taken away altogether. Their place among the steps matters: what was loaded
 * before the fault is what the app can still show after it.
 */
import { strict as assert } from 'node:assert';

import { walk } from './harness/walk';

const settings = 'admin/users/settings/getDataCurrent';

// Whatever the server or the device hands to the start, the breeder reads something and can go on.
for (const [name, fault] of Object.entries({
  'is broken': { status: 500, body: {} },
  'answers with a page': { status: 200, body: '<h1>Maintenance</h1>' },
  'forgets the account': { status: 200, body: { settings: {} } },
  'drops the connection': { drop: true },
})) {
  walk(
    `Without readable settings on the device, a server that ${name} leaves a way on`,
    async ({ visitor, rabbitry }) => {
      // The fault is set before the first restart, which still reaches the dashboard because the
      // settings on the device are whole.
      rabbitry.fail({ ...fault, match: settings, times: 99 });
      await visitor.restart();
      await visitor.sees('Dashboard');
      // Breaks off in the middle of the JSON, so it can't be parsed, and the next start has
      // neither the device nor the server to go by.
      await visitor.store('user_settings', '{"user":');
      await visitor.restart();
      await visitor.sees("We couldn't load your rabbitry");
      // Has to come before "Try again", which would otherwise meet the same fault.
      rabbitry.mend();
      await visitor.dismissMessages();
      await visitor.press('Try again');
      await visitor.sees('Dashboard');
    },
    { isSignedIn: true },
  );
}

walk(
  'A start without a network opens the schedule, and the tabs once it is back',
  async ({ visitor }) => {
    // Opened while there is a network, so that the tasks can be on the device for the start
    // without one.
    await visitor.press('Tasks');
    await visitor.sees('Trim nails');
    await visitor.cutNetwork();
    await visitor.restart();
    await visitor.reads('Unable to connect to the internet.');
    await visitor.sees('You are currently offline.');
    await visitor.sees('Schedule');
    await visitor.restoreNetwork();
    await visitor.missesNow('You are currently offline.');
    await visitor.press('Back');
    await visitor.sees('Dashboard');
  },
  { isSignedIn: true },
);

walk(
  'A saved kit is not followed by the failure of what the home screen asks for',
  async ({ visitor, rabbitry, sent }) => {
    await visitor.press('Litter');
    await visitor.press('Kits');
    await visitor.pressInMenu('Menu of 1703', 'Edit');
    await visitor.type('Color', 'Lilac');
    const statistics = 'GET admin/reports/statistics';
    const asked = sent(statistics).length;
    rabbitry.fail({ match: statistics, drop: true, times: 99 });
    await visitor.press('Save');
    await visitor.missesNow('Edit Kit');
    // A further request proves that the dropped one was really made; the second after it gives a
    // message time to appear. The loop has no limit of its own.
    while (sent(statistics).length === asked) await visitor.pause(50);
    await visitor.pause(1000);
    assert.equal(await visitor.hasMessage(), false);
  },
  { isSignedIn: true },
);

walk(
  'A screen that is opened while the connection is lost appears when it is back',
  async ({ visitor }) => {
    await visitor.press('Breeder');
    await visitor.sees('Acorn');
    // Goes offline before the litters are first opened, while the code of their screen has yet to
    // be fetched.
    await visitor.page.context().setOffline(true);
    await visitor.press('Litter');
    await visitor.reads('There is no connection right now.');
    await visitor.page.context().setOffline(false);
    await visitor.sees('Litter: 16');
  },
  { isSignedIn: true, browserOnly: 'A phone has the code of all screens.' },
);

walk(
  'When the browser has no more room for small texts, nothing is lost',
  async ({ visitor }) => {
    // The storage is full before the tasks are opened, so they have to be kept elsewhere. The
    // start without a network shows whether they were.
    await visitor.fillStorage();
    await visitor.press('Tasks');
    await visitor.sees('Trim nails');
    await visitor.cutNetwork();
    await visitor.restart();
    await visitor.sees('You are currently offline.');
    await visitor.sees('Trim nails');
  },
  { isSignedIn: true, browserOnly: 'Phones have one storage, for texts of any length.' },
);
