/*
 * Follows a newcomer to the tabs, then restarts under a silent server and over a slow line.
 */
import { walk } from './harness/walk';

const tabs = ['Dashboard', 'Breeder', 'Litter', 'Tasks', 'More'];

walk('A newcomer opens the app, signs in and stays signed in', async ({ visitor, rabbitry }) => {
  await visitor.sees('Organize, track, and schedule');
  await visitor.signIn();
  for (const tab of tabs) await visitor.sees(tab);

  // The settings request gets no answer, so the restarted app has to show its tabs without one.
  rabbitry.fail({ match: 'admin/users/settings', hang: true, times: 9 });
  await visitor.restart();
  await visitor.sees('Tasks');
});

walk(
  'On a slow line, what is opened in the first seconds appears when its script has arrived',
  async ({ visitor }) => {
    // Holds the matching scripts back for three seconds, so the press below comes before they do.
    await visitor.page.route(/__common-/, async (route) => {
      await visitor.pause(3000);
      await route.continue();
    });
    await visitor.restart();
    await visitor.press('Scan QR code');
    await visitor.sees('Camera Access');
  },
  { isSignedIn: true, browserOnly: 'On a phone all scripts are in place.' },
);
