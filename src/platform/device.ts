import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Dimensions, Platform } from 'react-native';

export const isAndroid = Platform.OS === 'android';
export const isBrowser = Platform.OS === 'web';

/** The system's own version ("13", "17.2") as a number; NaN when it isn't one. */
export const systemVersion = Number.parseFloat(Device.osVersion ?? '');

/** Whether there is room for a tablet's layouts. */
export const isTablet = isBrowser ? shorterSide() >= 600 : Device.deviceType === Device.DeviceType.TABLET;

function shorterSide(): number {
  const { width, height } = Dimensions.get('screen');
  return Math.min(width, height);
}

export type DeviceFacts = { app_version: string; device_name: string; device_type: 'ios' | 'android' };

/** What the server is told about the device. It knows two systems: the browser counts as iOS. */
export function deviceFacts(): DeviceFacts {
  return {
    app_version: Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '',
    device_name: (isAndroid ? Device.modelName : Device.modelId) ?? Device.modelName ?? 'Browser',
    device_type: isAndroid ? 'android' : 'ios',
  };
}
