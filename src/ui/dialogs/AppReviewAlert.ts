// The system draws this dialog, so the rule that offers it may stand below the kit.
export { AppReviewAlert } from '#/core/rating/AppReviewAlert';
