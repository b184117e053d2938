import { showAlert } from '#/platform/alert';

/** A question in a message window, about something that can't be taken back. Resolves with whether the user agrees. */
export const askUser = (title: string, message: string, agree: string, refuse = 'Cancel'): Promise<boolean> =>
  new Promise((resolve) =>
    showAlert({
      title,
      message,
      buttons: [
        { text: refuse, style: 'cancel', onPress: () => resolve(false) },
        { text: agree, style: 'destructive', onPress: () => resolve(true) },
      ],
    }),
  );
