import { createContext, useContext } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { useInsets } from './useInsets';

type WindowAround = {
  /** The windows that hold the component, the outermost first. */
  windows: object[];
  insets: EdgeInsets;
};

export const WindowContext = createContext<WindowAround | null>(null);

/** What the device covers at the edges of the screen, also when asked from inside a window. */
export function useDeviceInsets(): EdgeInsets {
  const around = useInsets();
  return useContext(WindowContext)?.insets ?? around;
}
