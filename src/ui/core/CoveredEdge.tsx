import { type ReactNode, useMemo } from 'react';

import { InsetsContext } from '#/platform/safeArea';

import { useInsets } from './useInsets';
import { DeviceInsetsContext, useDeviceInsets } from './WindowContext';

type CoveredEdgeProps = { edge: 'top' | 'bottom'; isCovered?: boolean; children: ReactNode };

/**
 * Tells the screens inside that a banner or tab bar at this edge keeps clear of what the device covers there,
 * so that they don't do it a second time. Sheets and dialogs still fill the whole device.
 */
export function CoveredEdge({ edge, isCovered = true, children }: CoveredEdgeProps) {
  const device = useDeviceInsets();
  const around = useInsets();
  const inside = useMemo(() => (isCovered ? { ...around, [edge]: 0 } : around), [around, edge, isCovered]);
  return (
    <DeviceInsetsContext value={device}>
      <InsetsContext value={inside}>{children}</InsetsContext>
    </DeviceInsetsContext>
  );
}
