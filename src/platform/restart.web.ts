/** Starts the app's code again from the launch screen. Storage stays. */
export async function restartApp(): Promise<void> {
  window.location.reload();
}
