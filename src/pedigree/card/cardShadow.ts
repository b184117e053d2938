import { isAndroid } from '#/platform/device';

/** Of each of up to 255 cards. Android draws only this kind without effort. */
export const cardShadow = isAndroid ? { elevation: 2 } : { boxShadow: '0 0 4px rgba(0, 0, 0, 0.25)' };
