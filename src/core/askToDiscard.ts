import { showAlert } from '#/platform/alert';

/** Asks before entries are thrown away that nobody has saved. */
export const askToDiscard = (discard: () => void): void =>
  showAlert({
    title: 'Discard your entries?',
    message: 'They are not saved yet.',
    buttons: [
      { text: 'Keep editing', style: 'cancel' },
      { text: 'Discard', style: 'destructive', onPress: discard },
    ],
  });
