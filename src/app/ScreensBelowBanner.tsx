import { type ReactNode, useMemo } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { DeviceInsetsContext } from '#/ui/core/WindowContext';

type ScreensBelowBannerProps = { hasBanner: boolean; children: ReactNode };

/**
 * Tells the screens what the device covers. Below a banner, which is clear of the status bar itself, that is
 * nothing at the top; sheets and dialogs still fill the whole device.
 */
export function ScreensBelowBanner({ hasBanner, children }: ScreensBelowBannerProps) {
  const insets = useSafeAreaInsets();
  const below = useMemo(() => (hasBanner ? { ...insets, top: 0 } : insets), [hasBanner, insets]);
  return (
    <DeviceInsetsContext value={insets}>
      <SafeAreaInsetsContext value={below}>{children}</SafeAreaInsetsContext>
    </DeviceInsetsContext>
  );
}
