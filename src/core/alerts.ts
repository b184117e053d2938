import { showAlert, showToast } from '#/platform/alert';
import { isAndroid } from '#/platform/device';

const appName = 'Quillmere';

type Duration = 'short' | 'long';

/** The everyday message: an alert, but on Android a passing notice without the title. */
export const AppAlert = {
  show(title: string | undefined, message: string, duration: Duration = 'short'): void {
    if (isAndroid) showToast(message, duration === 'long');
    else showAlert({ title: title ?? appName, message });
  },
};

/** A message that waits for the user on every system. */
export const AppCustomAlert = {
  show(title: string | undefined, message: string): void {
    showAlert({ title: title ?? appName, message });
  },
};
