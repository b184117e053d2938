import { isPageHeld } from '#/platform/holdPage';
import { restartApp } from '#/platform/restart';
import { askToDiscard } from './askToDiscard';

const restart = () => void restartApp();

/** Restarts the app at the user's request. If entries would be lost, the user is asked first. */
export const restartByHand = (): void => (isPageHeld() ? askToDiscard(restart) : restart());
