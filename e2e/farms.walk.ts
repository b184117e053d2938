/*
 * Checks that what a visitor sees and enters belongs to the farm chosen on their device, although
 * the server keeps one active farm for the whole account. `farmsOf` gives the walks the server's
 * own records and a way to move the account from elsewhere. Most walks move it at an awkward
 * moment, or make requests fail, and then compare the screen with those records. The last ones
 * cover a farm that has been deleted or refused, and a second browser tab.
 */
import { strict as assert } from 'node:assert';

import type { Route } from 'playwright-core';

import type { Farm } from '../server/records/World';
import { type Walk, walk } from './harness/walk';

/** The account's farms, and where the server has it now. The first one has the herd, the second one is empty. */
function farmsOf({ rabbitry, other }: Walk) {
  // `assert.fail()` never returns, so from here on the account is known to exist, for the compiler
  // too.
  const account = rabbitry.world().accountOf(rabbitry.demoAccount.email) ?? assert.fail();
  const [home, second] = account.farms as [Farm, Farm];
  return {
    account,
    home,
    second,
    /** What the sign-in of a partner does, or a switch on their device. */
    partnerMovesTo: (farm: Farm) => other.read(`farms/list?active_farm_id=${farm.id}`),
    // A function, because the active farm changes during a walk and has to be read anew at each
    // check.
    isHome: () => account.activeFarmId === home.id,
    // Reads the names from the server's records, so it shows where an entry was really stored,
    // whatever the screen says.
    breedersAt: ({ barn }: Farm) => [...barn.breeders.values()].map(({ name }) => name),
  };
}

/**
 * 'Add' and 'ADD' are two controls, as names given as strings are matched with their case. The
 * message at the end is awaited so that callers can look into the server's records right
 * afterwards.
 */
async function addDaisyMay(visitor: Walk['visitor']) {
  await visitor.press('Add');
  await visitor.press('ADD');
  await visitor.type('Name', 'Daisy May');
  await visitor.press('Save');
  await visitor.reads('New Breeder Added Successfully');
}

walk(
  'A partner who moves the account to another farm moves no other phone, at its start and when it comes back',
  async (walk) => {
    const { visitor, rabbitry } = walk;
    const { second, home, partnerMovesTo, isHome, breedersAt } = farmsOf(walk);
    // Any count but zero means the home farm, since the second one would show '0 Does'.
    await visitor.sees(/^[1-9]\d* Does$/);
    await partnerMovesTo(second);
    rabbitry.fail({ match: 'active_farm_id', delay: 3000 });
    await visitor.restart();
    await visitor.sees(/^[1-9]\d* Does$/);
    await visitor.press('Breeder');
    await visitor.sees('Acorn');
    // Outlasts the delay of 3000 ms, so a late answer to the switch has had its chance to replace
    // the list. Acorn has to be there before and after it.
    await visitor.pause(3500);
    await visitor.sees('Acorn');
    // The partner had moved the account to the second farm, so it is home again only because the
    // app has moved it back.
    assert.ok(isHome());
    await visitor.press('Dashboard');
    await visitor.sees(/^[1-9]\d* Does$/);

    await partnerMovesTo(second);
    // The same move once more, but this time the app isn't restarted and only comes back from the
    // background.
    await visitor.leaveAndReturn();
    await visitor.press('Breeder');
    await visitor.sees('Acorn');
    await addDaisyMay(visitor);
    assert.ok(breedersAt(home).includes('Daisy May'));
  },
  { isSignedIn: true },
);

walk(
  'What is done while a partner works on another farm stays on this one, and no rabbit seems deleted',
  async (walk) => {
    const { visitor, kept } = walk;
    const { second, home, partnerMovesTo, breedersAt } = farmsOf(walk);
    await visitor.press('Breeder');
    await visitor.sees('Acorn');
    await partnerMovesTo(second);
    await visitor.press('Acorn');
    await visitor.sees('Birth Certificate');
    await visitor.press('Back');
    await visitor.sees('Acorn');
    // `hasMessage` looks once and doesn't wait. The steps before it have let both screens load, so
    // a message about a missing rabbit would be up by now.
    assert.equal(await visitor.hasMessage(), false);

    // Whatever was told a moment ago is no longer believed.
    await visitor.pause(10_000);
    await partnerMovesTo(second);
    await addDaisyMay(visitor);
    assert.ok(breedersAt(home).includes('Daisy May'));

    // The other farm has none of several breeders, and says nothing.
    for (const name of ['Acorn', 'Boone']) await visitor.hold(name);
    await visitor.pressInMenu('Menu of the marked breeders', 'Cull');
    await visitor.sees('Cull the following Breeders?');
    // The move falls between the question and its answer, so the cull is sent while the account
    // stands on the wrong farm.
    await partnerMovesTo(second);
    await visitor.answer('Cull');
    await visitor.reads('These Breeders has been marked as culled');
    // Both are looked up in the server's records, because the message alone doesn't prove that
    // both were reached.
    assert.ok(kept.breeder('Acorn').culled && kept.breeder('Boone').culled);
  },
  { isSignedIn: true },
);

walk(
  'A list that was fetched while a partner had moved the account comes right when it is pulled down',
  async (walk) => {
    const { visitor } = walk;
    const { second, partnerMovesTo } = farmsOf(walk);
    await visitor.sees(/^[1-9]\d* Does$/);
    await partnerMovesTo(second);
    await visitor.press('Breeder');
    await visitor.sees('Pepper');
    // The row only gives the finger a place to start. The pull of 300 pixels is made in ten moves
    // of 30 pixels each.
    await visitor.swipe('Pepper', { y: 300 });
    await visitor.sees('Acorn');
    // The refreshed list has brought the account home, so it has to be moved again before the
    // tasks are tried.
    await partnerMovesTo(second);
    await visitor.press('Tasks');
    await visitor.swipe('No tasks yet!', { y: 300 });
    await visitor.sees('Trim nails');
  },
  { isSignedIn: true, browserOnly: 'Only a page takes fingers.' },
);

walk('Who signs in on a slow line sees the herd of their own farm, and no other stays', async (walk) => {
  const { visitor, rabbitry } = walk;
  const { second, partnerMovesTo, isHome } = farmsOf(walk);
  // Happens before the sign-in, so the account starts on the wrong farm, and the slow list of
  // farms leaves time for the wrong herd to show.
  await partnerMovesTo(second);
  rabbitry.fail({ match: 'GET admin/farms', delay: 1500, times: 2 });
  await visitor.signIn();
  await visitor.press('Breeder');
  await visitor.sees('Acorn');
  await visitor.press('Dashboard');
  await visitor.sees(/^[1-9]\d* Does$/);
  assert.ok(isHome());
});

walk(
  'A switch whose answer is lost leaves the former farm in force',
  async (walk) => {
    const { visitor, rabbitry } = walk;
    const { home, isHome, breedersAt } = farmsOf(walk);
    await visitor.press('Select farm');
    await visitor.press('Meadow Barn');
    // A browser asks again by itself.
    rabbitry.fail({ match: 'active_farm_id', loseAnswer: true, times: 9 });
    await visitor.press('Yes');
    // The failure has to last until the app has given up the switch. If it were mended sooner, a
    // repeated request could succeed and the farm would change after all.
    await visitor.missesNow('Switch to testing farm');
    rabbitry.mend();
    await visitor.dismissMessages();
    // The app starts again.
    await visitor.pause(2000);
    await visitor.press('Breeder');
    await visitor.sees('Acorn');
    assert.ok(isHome());
    await addDaisyMay(visitor);
    assert.ok(breedersAt(home).includes('Daisy May'));
  },
  { isSignedIn: true },
);

walk(
  'A form that is closed while it saves still reaches its farm, and a failed one keeps the app there',
  async (walk) => {
    const { visitor, rabbitry } = walk;
    const { home, breedersAt } = farmsOf(walk);
    // Confirms a switch to the other farm while a form is still saving. The save is held up by the
    // reads of a breeder, which are delayed by up to a minute, and `answer` lets them go once the
    // switch is confirmed. Without that hold the save could be over before the form is closed, and
    // the walk would test nothing.
    async function leaveWhileSaving(form: string, field: string, text: string) {
      await visitor.press('Breeder');
      await visitor.pressInMenu('Menu of Acorn', form);
      await visitor.type(field, text);
      const answer = rabbitry.fail({ match: 'GET admin/breeders/', delay: 60_000, times: 9 });
      // A pattern, because the function serves two different forms and needs only the start of the
      // button's label.
      await visitor.press(/^Save/);
      await visitor.press('Cancel');
      await visitor.press('Dashboard');
      await visitor.press('Select farm');
      await visitor.press('Meadow Barn');
      await visitor.press('Yes');
      answer();
    }
    rabbitry.fail({ match: 'PUT admin/breeders', drop: true, times: 9 });
    await leaveWhileSaving('Weight', 'Pounds (lbs)', '9');
    await visitor.reads('Unable to connect to the internet');
    rabbitry.mend();
    await visitor.missesNow('Switch to testing farm');
    // The weight never reached the server, so the switch is given up and the home farm with its
    // does stays open.
    await visitor.sees(/^[1-9]\d* Does$/);

    await leaveWhileSaving('Edit', 'Name', 'Acorn May');
    await visitor.sees(/^0 Does$/);
    // Now the save goes through, and the switch follows. The new name has to be in the records of
    // the farm that was left, not of the one that is open.
    assert.ok(breedersAt(home).includes('Acorn May'));
  },
  { isSignedIn: true },
);

walk(
  'Nothing is entered any more on a farm whose deletion had no answer',
  async ({ visitor, rabbitry }) => {
    await visitor.press('Select farm');
    await visitor.press('Meadow Barn');
    await visitor.press('Yes');
    await visitor.sees(/^0 Does$/);
    await visitor.dismissMessages();
    await visitor.press('More');
    await visitor.press('Manage Farms');
    await visitor.pressInMenu('Menu of Meadow Barn', 'Delete');
    rabbitry.fail({ match: 'DELETE admin/farms', loseAnswer: true, times: 9 });
    await visitor.answer('Yes');
    await visitor.reads('Unable to connect to the internet.');
    // Mended before the next screen is opened, so that the app can learn from the server that the
    // farm is gone.
    rabbitry.mend();
    await visitor.press('Breeder');
    await visitor.sees('"Meadow Barn" was deleted');
    await visitor.press('OK');
    await visitor.sees(/^[1-9]\d* Does$/);
  },
  { isSignedIn: true, expectedErrors: /404/ },
);

walk(
  'Work for a farm that the server no longer opens waits, and its owner hears of it',
  async (walk) => {
    const { visitor, rabbitry, sent, settled } = walk;
    const { account } = farmsOf(walk);
    await visitor.press('Tasks');
    await visitor.sees('Trim nails');
    // A list that is lost on its way would say so, and its message stand in front of the one that is awaited.
    await settled();
    await visitor.cutNetwork();
    await visitor.pressInMenu('Menu of Trim nails', 'Mark Done');
    // The task leaves the list at once, although the server can't have heard of it yet.
    await visitor.missesNow('Trim nails');

    // Refuses each attempt to switch to the farm. The high number of times covers repeated
    // attempts.
    rabbitry.fail({ match: 'active_farm_id', status: 403, body: { message: 'Forbidden' }, times: 99 });
    await visitor.restoreNetwork();
    // `[^]*` also matches line breaks, so the farm and the waiting task have to stand in one and
    // the same message.
    await visitor.sees(/can't switch to "Hollow Oak Rabbitry"[^]*Task Done, Trim nails/);
    await visitor.press('OK');
    await visitor.press('Breeder');
    await visitor.sees('Acorn');

    // Takes the first farm, the home, out of the account on the server. The app finds out when it
    // comes back and asks again.
    account.farms.shift();
    rabbitry.mend();
    await visitor.leaveAndReturn();
    await visitor.sees(/"Hollow Oak Rabbitry" was deleted[^]*Task Done, Trim nails/);
    await visitor.press('OK');
    await visitor.sees(/^0 Does$/);
    await visitor.press('More');
    await visitor.press('Queue History');
    await visitor.sees('Belongs to Hollow Oak Rabbitry');
    // The task belonged to the lost farm, so it must not be closed on the one that is open now. It
    // stays in the history instead.
    assert.equal(sent('/close').length, 0);
  },
  { isSignedIn: true, expectedErrors: /403/ },
);

walk(
  'Another tab that changes the farm takes a half-filled form along, also while the line is down',
  async ({ visitor, rabbitry }) => {
    const { PageVisitor } = await import('./harness/PageVisitor');
    // A page of the same browser context shares its storage and cookies, which makes it a second
    // tab of the same visitor.
    const other = new PageVisitor(await visitor.page.context().newPage(), rabbitry.demoAccount);
    await other.page.goto(visitor.page.url());
    await other.press('Select farm');
    await other.press('Meadow Barn');
    const questions: string[] = [];
    // Collects the browser's own dialogs, such as a question before leaving the page. With a
    // listener in place each one has to be answered, or the page would stand still.
    visitor.page.on('dialog', (dialog) => {
      questions.push(dialog.type());
      void dialog.dismiss();
    });
    await visitor.press('Breeder');
    await visitor.press('Add');
    await visitor.press('ADD');
    await visitor.type('Name', 'Daisy May');

    const isHead = (route: Route) => route.request().method() === 'HEAD';
    // Fails the HEAD requests alone and lets the others pass, which is enough for the app to
    // report that there is no connection.
    await visitor.page.route('**', (route) => (isHead(route) ? route.abort() : route.continue()));
    await other.press('Yes');
    await visitor.sees('There is no connection.');
    // The click has to fail: the half-filled form must not be saved any more once the other tab
    // has changed the farm.
    await assert.rejects(visitor.page.getByText('Save', { exact: true }).first().click({ timeout: 500 }));
    await visitor.page.unroute('**');
    await visitor.sees(/^0 Does$/);
    // The page has moved on to the other farm without asking about the unsaved form.
    assert.deepEqual(questions, []);
  },
  { isSignedIn: true, browserOnly: 'A phone has one app, which nothing keeps from starting again.' },
);
