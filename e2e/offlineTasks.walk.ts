import assert from 'node:assert/strict';

import { walk } from './harness/walk';

walk(
  'Work done without a network waits on the device and reaches the server once',
  async ({ visitor, rabbitry, sent }) => {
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

    await visitor.cutNetwork();
    await visitor.restart();
    await visitor.sees('You are currently offline.');
    await visitor.press('Menu of Trim nails');
    await visitor.press('Mark Done');
    await visitor.missesNow('Trim nails');

    await visitor.restart();
    await visitor.sees('Clean the drop pans');
    await visitor.missesNow('Trim nails');
    await openHistory();
    await visitor.sees(/^Task Done/);
    await visitor.sees('Pending');
    assert.equal(reports().length, 0);

    rabbitry.fail({ match: '/close', status: 500, body: {} });
    await visitor.restoreNetwork();
    await visitor.reads('sorry unexpected error occurred from internal server error');
    assert.equal(reports().length, 1);

    await visitor.press('Sync Now');
    await visitor.reads('Task done successfully');
    await visitor.press('Back');
    await openHistory();
    await visitor.sees('Done');

    await visitor.restart();
    await visitor.press('Tasks');
    await visitor.sees('Clean the drop pans');
    await visitor.missesNow('Trim nails');
    // The one that the broken server didn't hear, and one more.
    assert.equal(reports().length, 2);
  },
  { isSignedIn: true },
);
