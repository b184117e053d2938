import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export const isAndroid = Platform.OS === 'android';
export const isBrowser: boolean = false;

/** The system's own version ("13", "17.2") as a number; NaN when it isn't one. */
export const systemVersion = Number.parseFloat(Device.osVersion ?? '');

/** Whether there is room for a tablet's layouts. */
export const isTablet = Device.deviceType === Device.DeviceType.TABLET;

export type DeviceFacts = { app_version: string; device_name: string; device_type: 'ios' | 'android' };

/** What the server is told about the device. */
export function deviceFacts(): DeviceFacts {
  return {
    app_version: Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '',
    device_name: (isAndroid ? Device.modelName : Device.modelId) ?? Device.modelName ?? 'Phone',
    device_type: isAndroid ? 'android' : 'ios',
  };
}
