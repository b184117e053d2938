/*
 * The walks drive the app through its screens while the network, the session or the server fails,
 * then compare what the visitor reads with what reached the server. Failures are arranged through
 * `rabbitry`, requests are read back through `sent` and `answered`, and `littersOf` looks up the
 * server's own records. `enterBirth` fills in the form, and `reportBirth` builds on it to leave
 * one birth waiting on a device without a network. Order matters throughout: a failure has to be
 * in place before the press or the reconnect that sends the request.
 */
import assert from 'node:assert/strict';

import { type Walk, walk } from './harness/walk';

walk(
  'Work done without a network waits on the device and reaches the server once',
  async ({ visitor, rabbitry, sent }) => {
    // A function and not a list, so that each check counts the reports anew.
    const reports = () => sent('/close');
    const openHistory = async () => {
      await visitor.press('Queue History');
      await visitor.sees('Type');
    };
    await visitor.press('Tasks');
    // A browser has only those screens on the device that were open before.
    await visitor.press('Queue History');
    await visitor.press('Back');
    await visitor.sees('Trim nails');

    // The network goes before the restart, so the app has to start from what the device keeps.
    await visitor.cutNetwork();
    await visitor.restart();
    await visitor.reads('Unable to connect to the internet.');
    await visitor.sees('You are currently offline.');
    await visitor.press('Menu of Trim nails');
    await visitor.press('Mark Done');
    await visitor.missesNow('Trim nails');

    // This second restart shows that the finished task is stored on the device and not merely held
    // in memory.
    await visitor.restart();
    await visitor.reads('Unable to connect to the internet.');
    await visitor.sees('Clean the drop pans');
    await visitor.missesNow('Trim nails');
    await openHistory();
    await visitor.sees(/^Task Done/);
    await visitor.sees('Pending');
    // This zero is the starting point for the count at the end: one failed report and one good one
    // make two.
    assert.equal(reports().length, 0);

    // Set before the reconnect, because the reconnect itself sends the report. Without `times` the
    // failure is spent on that first report, so the second one gets through with no `mend`.
    rabbitry.fail({ match: '/close', status: 500, body: {} });
    await visitor.restoreNetwork();
    // First wait until the report has gone out, then half a second more, so that a message about
    // its failure would have had time to appear.
    while (!reports().length) await visitor.pause(50);
    await visitor.pause(500);
    // Nobody has asked for this run, and the next one may succeed.
    assert.equal(await visitor.hasMessage(), false);
    await visitor.press('Sync Now');
    // The history is open all the while.
    await visitor.sees(/^Done$/);

    await visitor.restart();
    await visitor.press('Tasks');
    await visitor.sees('Clean the drop pans');
    await visitor.missesNow('Trim nails');
    // The first report met the broken server, the second one has arrived.
    assert.equal(reports().length, 2);
  },
  { isSignedIn: true },
);

/**
 * Month, day and year in the form MM/DD/YYYY, taken once when the walks are loaded and in the
 * local time zone.
 */
const today = new Date().toLocaleDateString('en-US', { year: 'numeric', month: '2-digit', day: '2-digit' });
/**
 * Used both in the faked refusal and in the pattern for the message, so the visitor has to read
 * the very reason that the server gave.
 */
const taken = 'The given id has already been taken.';

/**
 * Stops before `SAVE`, so that a caller can still arrange a failure. Without `id` the field for
 * the ID is left alone. Later checks lean on the 5 live kits, in the reopened form and in the
 * server's record.
 */
async function enterBirth({ visitor }: Walk, id?: string) {
  await visitor.press('Kindle');
  if (id) await visitor.type('Litter ID', id);
  await visitor.type('#Born Live Kits', '5');
  await visitor.type('#Born Dead Kits', '1');
}

/** Reports the birth of a task in the barn, with an ID that the server won't accept. */
async function reportBirth(walk: Walk) {
  const { visitor, answered, settled } = walk;
  await visitor.press('Tasks');
  await visitor.sees('Kindle');
  // A list that is lost on its way would say so, and so would the form without its templates.
  await answered(/litterPlanDummyEvents/);
  await settled();
  await visitor.cutNetwork();
  await enterBirth(walk, 'Barn-1');
  await visitor.press('SAVE');
  // The success is told although the network is cut, so the birth is only on the device now.
  // Callers decide what becomes of it by arranging a failure before they restore the network.
  await visitor.reads('Litter added successfully');
}

/** The births that the server has recorded with this ID. */
const littersOf = async ({ other }: Walk, id: string) =>
  (await other.read<{ given_id: string; kits_live: number }[]>('litters/getList?all=1')).filter(
    ({ given_id }) => given_id === id,
  );

walk(
  'A birth to which nobody answers is kept, also when the app is closed meanwhile',
  async (walk) => {
    const { visitor, rabbitry } = walk;
    await visitor.press('Tasks');
    rabbitry.fail({ match: 'POST admin/litters', hang: true });
    await enterBirth(walk, 'Barn-1');
    await visitor.press('SAVE');
    // Gives the request time to go out and hang before the restart cuts it off.
    await visitor.pause(1000);
    await visitor.restart();
    // A birth that is sent later from the queue is announced as born, whereas one saved in the
    // form is announced as added. The wording thus shows which way it went.
    await visitor.reads('Litter born successfully');
    assert.equal((await littersOf(walk, 'Barn-1')).length, 1);
  },
  { isSignedIn: true },
);

walk(
  'A birth at which the server crashes goes back to its form, and is there once',
  async (walk) => {
    const { visitor, rabbitry } = walk;
    await visitor.press('Tasks');
    await enterBirth(walk, 'Barn-1');
    // The many `times` keep a repeated request from slipping through before `mend`.
    rabbitry.fail({ match: 'POST admin/litters', status: 500, body: {}, times: 99 });
    await visitor.press('SAVE');
    await visitor.reads('sorry unexpected error occurred from internal server error');
    // The form keeps its entries, so the second `SAVE` needs no typing.
    assert.equal(await visitor.field('Litter ID').inputValue(), 'Barn-1');
    rabbitry.mend();
    await visitor.press('SAVE');
    await visitor.reads('Litter added successfully');
    assert.equal((await littersOf(walk, 'Barn-1')).length, 1);
  },
  { isSignedIn: true },
);

walk(
  'A birth that is saved when the session has ended waits for the next sign-in',
  async (walk) => {
    const { visitor, rabbitry } = walk;
    await visitor.press('Tasks');
    await enterBirth(walk, 'Barn-1');
    // Only this one request is told that the session is over. The next one succeeds without
    // `mend`, and signing in is all the visitor does to set it off.
    rabbitry.fail({ match: 'POST admin/litters', status: 401, body: {} });
    await visitor.press('SAVE');
    await visitor.reads('Current Session Expired.');
    await visitor.sees('everything in your rabbitry');
    await visitor.signIn();
    await visitor.reads('Litter born successfully');
    assert.equal((await littersOf(walk, 'Barn-1')).length, 1);
  },
  { isSignedIn: true },
);

walk(
  'A birth that is saved before its ID has come is recorded, also when the form is closed meanwhile',
  async (walk) => {
    const { visitor, rabbitry, sent, answered } = walk;
    await visitor.press('Tasks');
    // The answer is held for up to a minute, and calling `answer` lets it go sooner. So the form
    // is surely saved and closed before any ID arrives.
    const answer = rabbitry.fail({ match: 'nextLitterId', delay: 60_000, times: 2 });
    await enterBirth(walk);
    await visitor.press('SAVE');
    await visitor.press('Close');
    await visitor.missesNow('Report Birth');
    answer();
    await answered('POST admin/litters');
    // A request without an ID would turn into the text "undefined" here, which the pattern for
    // digits refuses.
    assert.match(String(sent('POST admin/litters')[0]?.given_id), /^\d+$/);
  },
  { isSignedIn: true },
);

walk(
  'A birth that is refused after its form was closed is corrected in the queue',
  async (walk) => {
    const { visitor, rabbitry, sent, answered } = walk;
    await visitor.press('Tasks');
    // The refusal is held back until the form is gone, so the app has to tell of it elsewhere.
    const answer = rabbitry.fail({
      match: 'POST admin/litters',
      delay: 60_000,
      status: 422,
      body: { errors: { given_id: [taken] } },
    });
    await enterBirth(walk, 'Barn-1');
    await visitor.press('SAVE');
    await visitor.press('Close');
    await visitor.missesNow('Report Birth');
    answer();
    // The reason is followed by the name of the task, since no open form shows what was refused.
    // The `\\s*` allows for a line break between them.
    await visitor.reads(new RegExp(`${taken}\\s*Litter Born, Kindle, `));
    await visitor.press('Queue History');
    await visitor.press(/^Litter Born/);
    await visitor.press('Edit');
    await visitor.sees('Report Birth');
    assert.equal(await visitor.field('#Born Live Kits').inputValue(), '5');
    await visitor.type('Litter ID', 'Barn-2');
    await visitor.press('SAVE');
    await visitor.reads('Litter added successfully');
    assert.equal((await littersOf(walk, 'Barn-2')).length, 1);
    // Closing the task follows the accepted birth, so wait for it before counting. A count of one
    // also shows that the refused attempt didn't close the task.
    await answered('/close');
    assert.equal(sent('/close').length, 1);
  },
  { isSignedIn: true },
);

walk(
  'A request that hangs after a reconnect does not keep the screens as they were',
  async (walk) => {
    const { visitor, rabbitry, other } = walk;
    await reportBirth(walk);
    // Made by `other` while the visitor has no network, so it can only appear if the lists are
    // fetched again after the reconnect, even though the birth still hangs.
    await other.send('events', { name: 'Mend the roof', date: today, type: 'general' });
    rabbitry.fail({ match: 'POST admin/litters', hang: true });
    await visitor.restoreNetwork();
    await visitor.sees('Mend the roof');
  },
  { isSignedIn: true },
);

walk(
  'A birth that was corrected after its answer was lost leads to the litter that the server has',
  async (walk) => {
    const { visitor, rabbitry } = walk;
    await reportBirth(walk);
    // A browser may send a lost request once more by itself.
    rabbitry.fail({ match: 'POST admin/litters', loseAnswer: true, times: 2 });
    rabbitry.fail({ match: 'GET admin/plans/', status: 503, body: {}, times: 99 });
    await visitor.restoreNetwork();
    // Asks up to 90 times with 100 ms between, so for nine seconds or more, until the birth is on
    // record. Without that record the correction below would be an ordinary first report.
    for (let wait = 0; wait < 90 && !(await littersOf(walk, 'Barn-1')).length; wait += 1)
      await visitor.pause(100);
    await visitor.dismissMessages();
    await visitor.press('Queue History');
    // The correction is made without a network, so it meets the recorded litter only after the
    // reconnect.
    await visitor.cutNetwork();
    rabbitry.mend();
    await visitor.press(/^Litter Born/);
    await visitor.press('Edit');
    await visitor.sees('Report Birth');
    await visitor.type('#Born Live Kits', '8');
    await visitor.press('SAVE');
    await visitor.reads('Litter added successfully');
    await visitor.restoreNetwork();
    // `[^]*` also matches line breaks, which a dot would not.
    await visitor.reads(/already has this, with other entries[^]*Litter Born, Kindle, /);
    await visitor.press(/^Litter Born/);
    await visitor.press('Show Litter');
    await visitor.sees('SURVIVAL RATE');
    // The list has to be exactly [5]: an 8 would mean that the correction had overwritten the
    // record, and a second entry that the litter was there twice.
    assert.deepEqual(
      (await littersOf(walk, 'Barn-1')).map(({ kits_live }) => kits_live),
      [5],
    );
  },
  { isSignedIn: true },
);

walk(
  'A birth that the server refuses is corrected in the queue, and its task is closed only then',
  async (walk) => {
    const { visitor, rabbitry, sent } = walk;
    await reportBirth(walk);
    rabbitry.fail({
      match: 'POST admin/litters',
      status: 422,
      body: { errors: { given_id: [taken] } },
      times: 99,
    });
    await visitor.missesNow('Juniper');
    await visitor.press('Breeders');
    await visitor.restoreNetwork();
    await visitor.reads(new RegExp(`${taken}\\s*Litter Born, Kindle, Juniper`));
    await visitor.sees('Juniper');
    await visitor.missesNow('Trim nails');
    // The task stays open on the server as long as its birth is refused.
    assert.equal(sent('/close').length, 0);

    await visitor.press('Queue History');
    await visitor.press(/^Litter Born/);
    await visitor.press('Edit');
    await visitor.sees('Report Birth');
    assert.equal(await visitor.field('Litter ID').inputValue(), 'Barn-1');
    assert.equal(await visitor.field('#Born Live Kits').inputValue(), '5');
    await visitor.type('Litter ID', 'Barn-2');
    rabbitry.mend();
    await visitor.press('SAVE');
    await visitor.reads('Litter added successfully');
    await visitor.missesNow(/^Litter Born/);
    await visitor.sees(/^Done$/);
    assert.equal(sent('/close').length, 1);
    // The refused attempts come first in the list, so the accepted one is the last. The number of
    // kits travels as text.
    const report = sent('POST admin/litters').at(-1);
    assert.deepEqual([report?.given_id, report?.kits_amount], ['Barn-2', '5']);
  },
  { isSignedIn: true },
);

walk(
  'Who logs out is asked about work that the server does not have, and may stay',
  async (walk) => {
    const { visitor, rabbitry } = walk;
    await reportBirth(walk);
    rabbitry.fail({ match: 'POST admin/litters', status: 503, body: {}, times: 99 });
    await visitor.restoreNetwork();
    await visitor.dismissMessages();
    await visitor.press('More');
    await visitor.press('LOG OUT');
    await visitor.sees('Litter Born, Kindle');
    // Cancelling leaves the visitor signed in and on the same screen, where `LOG OUT` can be
    // pressed again.
    await visitor.press('Cancel');
    await visitor.press('LOG OUT');
    await visitor.press('Log out');
    await visitor.sees('everything in your rabbitry');
    assert.equal(await visitor.stored(), '');
  },
  { isSignedIn: true },
);

walk(
  'A session that ends leads to the sign-in, and unsent work waits for its owner, whoever comes first',
  async (walk) => {
    const { visitor, rabbitry, sent } = walk;
    await reportBirth(walk);
    // No failure is faked here: without its cookies the app is turned away by the server itself.
    await visitor.clearCookies();
    await visitor.restoreNetwork();
    await visitor.reads('Current Session Expired.');
    await visitor.sees('everything in your rabbitry');
    assert.doesNotMatch(await visitor.stored(), new RegExp(rabbitry.demoAccount.email));

    // Another account signs in first. Its queue has to look empty although the owner's birth is
    // still waiting on the device.
    await visitor.signIn({ email: 'neighbour@quillmere.test', password: 'rabbits' });
    await visitor.sees('Barn day');
    await visitor.press('OK');
    await visitor.press('Accept');
    await visitor.press('More');
    await visitor.press('Queue History');
    await visitor.sees('No task in the queue');
    await visitor.press('Back');
    await visitor.press('LOG OUT');
    // Counted after the neighbour has left and before the owner signs in, so the one request more
    // belongs to the owner.
    const refused = sent('POST admin/litters').length;
    await visitor.signIn();
    await visitor.reads('Litter born successfully');
    assert.equal(sent('POST admin/litters').length, refused + 1);
  },
  { isSignedIn: true },
);

walk(
  'Work that was done on one farm waits until that farm is back',
  async (walk) => {
    const { visitor, rabbitry, sent } = walk;
    await reportBirth(walk);
    rabbitry.fail({ match: 'POST admin/litters', status: 503, body: {}, times: 99 });
    await visitor.restoreNetwork();
    // Ends at `Yes`, because what follows differs: leaving with unsent work brings up a further
    // question, while the way back has none.
    const switchTo = async (farm: string) => {
      await visitor.press('Dashboard');
      await visitor.press('Select farm');
      await visitor.press(farm);
      await visitor.press('Yes');
    };
    await switchTo('Meadow Barn');
    await visitor.sees('Litter Born, Kindle');
    await visitor.press('Switch');
    await visitor.dismissMessages();
    // Counted before the server is mended and the app restarted. If the birth were sent from the
    // wrong farm now, it would get through and raise the count.
    const before = sent('POST admin/litters').length;
    rabbitry.mend();
    await visitor.restart();
    await visitor.press('More');
    await visitor.press('Queue History');
    await visitor.sees('Belongs to Hollow Oak Rabbitry');
    await visitor.press('Back');
    await visitor.press('Manage Farms');
    await visitor.press('Menu of Hollow Oak Rabbitry');
    await visitor.press('Delete');
    // This `Yes` doesn't delete the farm yet. A second question names the waiting birth, and
    // cancelling there keeps the farm for the switch back.
    await visitor.answer('Yes');
    await visitor.sees(/If you delete the farm now[^]*Litter Born, Kindle/);
    await visitor.press('Cancel');
    await visitor.press('Back');
    assert.equal(sent('POST admin/litters').length, before);

    await switchTo('Hollow Oak Rabbitry');
    await visitor.reads('Litter born successfully');
    assert.equal(sent('POST admin/litters').length, before + 1);
  },
  { isSignedIn: true },
);
