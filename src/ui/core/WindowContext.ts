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

/** What the device covers in truth, where `CoveredEdge` tells the screens less: windows fill the whole device. */
export const DeviceInsetsContext = createContext<EdgeInsets | null>(null);

/** What the device covers at the edges of the screen, also when asked from inside a window. */
export function useDeviceInsets(): EdgeInsets {
  const around = useInsets();
  const ofDevice = useContext(DeviceInsetsContext);
  return useContext(WindowContext)?.insets ?? ofDevice ?? around;
}
