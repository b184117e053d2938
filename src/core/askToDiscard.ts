import { showAlert } from '#/platform/alert';

export const askToDiscard = (discard: () => void): void =>
  showAlert({
    title: 'Discard your entries?',
    message: 'They are not saved yet.',
    buttons: [
      { text: 'Keep editing', style: 'cancel' },
      { text: 'Discard', style: 'destructive', onPress: discard },
    ],
  });
