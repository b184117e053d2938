import { isPageHeld } from '#/platform/holdPage';
import { restartApp } from '#/platform/restart';
import { askToDiscard } from './askToDiscard';

const restart = () => void restartApp();

/** Starts the app again because the user wants it. What was typed anywhere would be lost, and then they are asked first. */
export const restartByHand = (): void => (isPageHeld() ? askToDiscard(restart) : restart());
