import assert from 'node:assert/strict';

import { walk } from './harness/walk';

walk(
  'What strangers write into a notice leads nowhere',
  async ({ visitor, rabbitry, sent }) => {
    const [account] = rabbitry.world().accounts;
    account!.announcements = [
      {
        id: 1,
        title: 'From a stranger',
        content: `<a href="/server/admin/kits/1/died">Read on</a>
        <meta http-equiv="refresh" content="0;url=/server/admin/kits/2/died">
        <form action="https://stranger.example/"><button>Send</button></form>
        <script>top.location = 'https://stranger.example/'</script>`,
      },
    ];
    await visitor.signIn();
    await visitor.sees('From a stranger');
    const notice = visitor.page.frameLocator('iframe[title="From a stranger"]');
    await notice.getByText('Read on').click();
    await notice.getByText('Send').click();
    await visitor.page.waitForTimeout(500);
    await notice.getByText('Read on').waitFor();
    assert.equal(visitor.page.context().pages().length, 1);
    assert.deepEqual(sent('/died'), []);
  },
  {
    // The browser says what it has refused.
    expectedErrors: /sandboxed|Content Security Policy/,
    browserOnly: 'Only there does a notice share the page with the app.',
  },
);
