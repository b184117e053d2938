import { askServer } from '#/platform/askServer';
import { wakeScreens } from './wakeScreens';

/**
 * Call it after a failed change, to load again what is in sight. Without an answer the change may have been made, and
 * after a refusal another device may have changed the record. Offline it does nothing.
 */
export async function wakeAfterFailure(): Promise<void> {
  if ((await askServer()) > 0) wakeScreens();
}
