import { showAlert } from './alert';
import { leavePage } from './holdPage.web';

/** Checked before a reload: without a connection, the browser would replace the app by an error page. */
const isInReach = () =>
  fetch(location.href, { method: 'HEAD', cache: 'no-store' }).then(
    ({ status }) => status < 500,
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
  leavePage();
  const cover = coverPage();
  while (!(await isInReach())) {
    cover.textContent = 'There is no connection. The app starts again as soon as it is back.';
    await new Promise((resolve) => setTimeout(resolve, 1000));
  }
  location.reload();
}

function coverPage(): HTMLElement {
  document.body.inert = true;
  const cover = document.createElement('div');
  cover.setAttribute('role', 'status');
  cover.style.cssText = `position: fixed; inset: 0; z-index: 9999; display: grid; place-items: center; padding: 32px;
    background: rgba(255, 255, 255, 0.9); color: #1d2b24; font: 16px/1.45 Helvetica, Arial, sans-serif; text-align: center`;
  // Outside the body, which is inert.
  document.documentElement.append(cover);
  return cover;
}
