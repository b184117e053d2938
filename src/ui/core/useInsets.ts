import { useContext } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { InsetsContext } from '#/platform/safeArea';

const none: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/** What status bar, notch and gesture bar cover; nothing inside sheets, which keep clear of them. */
export function useInsets(): EdgeInsets {
  return useContext(InsetsContext) ?? none;
}
