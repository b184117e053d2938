import { useEffect } from 'react';

import { isTablet } from '#/platform/device';
import { lockToLandscape, lockToPortrait, unlockOrientation } from '#/platform/orientation';

/** Turns the screen the way the card lies, for as long as it is worked on. */
export function useCardOrientation(isLying: boolean) {
  useEffect(() => {
    void (isLying ? lockToLandscape() : lockToPortrait());
    // A tablet may stand on its side in its holder, and so may all its other screens.
    return () => void (isTablet ? unlockOrientation() : lockToPortrait());
  }, [isLying]);
}
