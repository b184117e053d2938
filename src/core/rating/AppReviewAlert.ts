import { showAlert } from '#/platform/alert';
import { isAndroid } from '#/platform/device';
import { askForRating } from '#/platform/storeReview';
import { setIsReviewPopshow } from './reviewState';

/** Lets the message about what was just saved be read first. */
const delay = 2000;

/** Offers a rating in the app store. */
export const AppReviewAlert = {
  show(): void {
    setTimeout(() => (isAndroid ? ask() : rate({ inApp: true })), delay);
  },

  /** Takes the user to the app's page in the store. */
  onPress(): void {
    rate({ inApp: false });
  },
};

function ask(): void {
  showAlert({
    title: 'Rate us',
    message: 'Would you like to share your review with us? This will help and motivate us a lot.',
    buttons: [
      { text: 'No Thanks!', style: 'cancel', onPress: () => console.info('No rating this time') },
      { text: 'Rate', onPress: AppReviewAlert.onPress },
    ],
    cancelable: false,
  });
}

function rate(options: { inApp: boolean }): void {
  askForRating(options)
    .then((isRated) => (isRated ? setIsReviewPopshow(true) : undefined))
    .catch((error: unknown) => console.warn('The rating was not noted', error));
}
