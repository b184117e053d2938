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

/**
 * An everyday message that isn't given again while it is still to be read: a lost connection, or a server that is down,
 * fails many requests at once.
 */
export const MergedAlert = {
  show(title: string, message: string): void {
    if (isAndroid) showToast(message, false, true);
    else showAlert({ title, message, isMerged: true });
  },
};

/** A message that waits for the user on every system, and isn't given again meanwhile. */
export const AppCustomAlert = {
  show(title: string | undefined, message: string): void {
    showAlert({ title: title ?? appName, message, isMerged: true });
  },
};
