import { showAlert } from './alert';

/** Starts the app's code again from the launch screen. Storage stays. */
export async function restartApp(): Promise<void> {
  // Without a connection the browser would put a page of its own in the place of the app.
  const isInReach = await fetch(location.href, { method: 'HEAD', cache: 'no-store' }).then(
    () => true,
    () => false,
  );
  if (isInReach) return location.reload();
  showAlert({ title: '', message: 'There is still no connection. The app goes on with what it has.' });
}
