import { canGoHome } from '#/app/launch/findStart';

let isHomeKnown = false;

/** Finds out, before anything is drawn, whether the app can open where the last session was. */
export function lookAhead(): void {
  canGoHome().then(
    (isKnown) => (isHomeKnown = isKnown),
    // The start picture deals with it.
    () => {},
  );
}

/** What has been found out by now. */
export const opensAtHome = () => isHomeKnown;
