import { type ReactNode, useMemo } from 'react';

import { InsetsContext } from '#/platform/safeArea';

import { useInsets } from './useInsets';
import { DeviceInsetsContext, useDeviceInsets } from './WindowContext';

type CoveredEdgeProps = { edge: 'top' | 'bottom'; isCovered?: boolean; children: ReactNode };

/**
 * For a banner or tab bar that keeps clear of the notch or gesture bar at this edge: the screens inside get no inset
 * there, so that they don't leave the space twice. Sheets and dialogs still get the device's own insets.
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
