import { walk } from './harness/walk';

const tabs = ['Dashboard', 'Breeder', 'Litter', 'Tasks', 'More'];

walk('A newcomer opens the app, signs in and stays signed in', async ({ visitor, rabbitry }) => {
  await visitor.sees('Organize, track, and schedule');
  await visitor.signIn();
  for (const tab of tabs) await visitor.sees(tab);

  rabbitry.fail({ match: 'admin/users/settings', hang: true, times: 9 });
  await visitor.restart();
  await visitor.sees('Tasks');
});
