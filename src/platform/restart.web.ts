import { showAlert } from './alert';
import { releasePage } from './holdPage.web';

/** Without a connection the browser would put a page of its own in the place of the app. */
const isInReach = () =>
  fetch(location.href, { method: 'HEAD', cache: 'no-store' }).then(
    () => true,
    () => false,
  );

/** Starts the app's code again from the launch screen. Storage stays. */
export async function restartApp(): Promise<void> {
  if (await isInReach()) return location.reload();
  showAlert({ title: '', message: 'There is still no connection. The app goes on with what it has.' });
}

/**
 * The same after a change of farm or account. What is in sight belongs to the former one: nothing more can be done with
 * it, and what was typed into it can't be saved.
 */
export async function leaveOldRecords(): Promise<void> {
  document.body.inert = true;
  releasePage();
  while (!(await isInReach())) await new Promise((resolve) => setTimeout(resolve, 1000));
  location.reload();
}
