import { askServer } from '#/platform/askServer';
import { wakeScreens } from './wakeScreens';

/**
 * A change without an answer may have been done, and a refused one may have met what another device did before. While the
 * server can't be reached, asking again would only tell the user of the lost network once more.
 */
export async function wakeAfterFailure(): Promise<void> {
  if ((await askServer()) > 0) wakeScreens();
}
