import { createContext, useContext } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { useInsets } from './useInsets';

type WindowAround = {
  /** The windows that hold the component, the outermost first. */
  windows: object[];
  insets: EdgeInsets;
  isLeaving: boolean;
  /** The `id` of the heading by which a browser's screen reader names a window without a label. */
  headingId: string;
};

export const WindowContext = createContext<WindowAround | null>(null);

/** The device's own insets, where `CoveredEdge` has reduced those of the screens. Windows fill the whole device. */
export const DeviceInsetsContext = createContext<EdgeInsets | null>(null);

/** The device's own insets, also inside a window, where `useInsets` gives none. */
export function useDeviceInsets(): EdgeInsets {
  const around = useInsets();
  const ofDevice = useContext(DeviceInsetsContext);
  return useContext(WindowContext)?.insets ?? ofDevice ?? around;
}
