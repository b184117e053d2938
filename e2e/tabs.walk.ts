/*
 * Opens one account in two tabs of the same browser context, which share cookies and storage, and
 * checks that a task ticked off offline is sent once and that logging out and in shows in both.
 */
import { strict as assert } from 'node:assert';

import { walk } from './harness/walk';

walk(
  'Two tabs send offline work once, and change the account together',
  async ({ visitor, rabbitry, sent }) => {
    await visitor.press('Tasks');
    await visitor.sees('Trim nails');
    const { PageVisitor } = await import('./harness/PageVisitor');
    const other = new PageVisitor(await visitor.page.context().newPage(), rabbitry.demoAccount);
    await other.page.goto(visitor.page.url());
    await other.sees('Dashboard');

    await visitor.page.context().setOffline(true);
    await visitor.press('Menu of Trim nails');
    await visitor.press('Mark Done');
    await visitor.missesNow('Trim nails');
    // The late answer leaves half a second in which the other tab could send the same task again.
    // The pause below outlasts it before the requests are counted.
    rabbitry.fail({ match: '/close', delay: 500, times: 9 });
    await visitor.page.context().setOffline(false);
    await visitor.pause(2500);
    assert.equal(sent('/close').length, 1);
    await visitor.dismissMessages();
    await other.dismissMessages();

    await visitor.press('More');
    await visitor.press('LOG OUT');
    await visitor.sees('everything in your rabbitry');
    await other.sees('everything in your rabbitry');
    await visitor.signIn();
    await other.sees('Dashboard');
  },
  { isSignedIn: true, browserOnly: 'A phone has one app.' },
);
