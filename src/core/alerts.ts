import { showAlert, showToast } from '#/platform/alert';
import { isAndroid } from '#/platform/device';

const appName = 'Quillmere';

type Duration = 'short' | 'long';

/** A short message: an alert, but on Android a toast without the title. */
export const AppAlert = {
  show(title: string | undefined, message: string, duration: Duration = 'short'): void {
    if (isAndroid) showToast(message, duration === 'long');
    else showAlert({ title: title ?? appName, message });
  },
};

/**
 * A short message that isn't shown again while it is still open, because a lost connection or a server that is down
 * makes many requests fail at once.
 */
export const MergedAlert = {
  show(title: string, message: string): void {
    if (isAndroid) showToast(message, false, true);
    else showAlert({ title, message, isMerged: true });
  },
};

/** Always an alert that the user has to close, on Android too. It isn't shown again while it is open. */
export const AppCustomAlert = {
  show(title: string | undefined, message: string): void {
    showAlert({ title: title ?? appName, message, isMerged: true });
  },
};
