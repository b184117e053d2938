import { strict as assert } from 'node:assert';

import { walk } from './harness/walk';

walk(
  'The home screen tells how the rabbitry does and leads into it',
  async ({ visitor, rabbitry }) => {
    await visitor.sees(/^\d+ Does$/);
    await visitor.sees(/^\$ [\d.]+ Income$/);
    await visitor.sees('Weaning without worry');
    await visitor.page.waitForTimeout(300);
    const pictures = rabbitry.requests.filter(({ path }) => path.startsWith('media/'));
    assert.ok(pictures.length <= 1, 'Only the first post is in sight, and no other picture is fetched');

    // This message's link leads into a tab that has never been opened.
    await visitor.press('Design your own');
    await visitor.sees('Cage Cards');
    await visitor.press('Back');
    await visitor.sees('Account Settings');

    await visitor.press('Dashboard');
    await visitor.press('Add');
    await visitor.press('Add Task');
    await visitor.sees('Create Task');
    await visitor.press('Cancel');

    // What the device knows stands there before the server answers.
    rabbitry.fail({ match: 'admin/reports/statistics', hang: true, times: 1 });
    await visitor.restart();
    await visitor.sees(/^\d+ Does$/);
    await visitor.press('Active Breeders');
    await visitor.sees('Acorn');
  },
  { isSignedIn: true },
);
