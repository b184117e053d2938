import { canGoHome } from '#/app/launch/findStart';

let isHomeKnown = false;

/** Finds out, before anything is drawn, whether the app can open where the last session was. */
export async function lookAhead(): Promise<void> {
  // If it fails, the start picture deals with it.
  isHomeKnown = await canGoHome().catch(() => false);
}

/** What has been found out by now. */
export const opensAtHome = () => isHomeKnown;
