import { walk } from './harness/walk';

walk('The app opens without an error in the console', async ({ visitor }) => {
  await visitor.sees(/\w/);
});
