import { appVersion } from './buildSettings';
import type { DeviceFacts } from './device';

export const isAndroid = false;
export const isBrowser = true;
export const systemVersion = NaN;

/** Whether there is room for a tablet's layouts. */
export const isTablet = Math.min(screen.width, screen.height) >= 600;

/** What the server is told about the device. It knows two systems: the browser counts as iOS. */
export function deviceFacts(): DeviceFacts {
  return { app_version: appVersion, device_name: 'Browser', device_type: 'ios' };
}
