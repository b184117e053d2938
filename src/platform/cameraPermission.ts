import { Camera, type PermissionResponse } from 'expo-camera';
import { Linking } from 'react-native';

/** Blocked: the system won't ask the user again. Unavailable: there is no camera. */
export type CameraPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

/** What the user said last, without asking anew. */
export function cameraPermission(): Promise<CameraPermission> {
  return permissionFrom(Camera.getCameraPermissionsAsync);
}

export function askCameraPermission(): Promise<CameraPermission> {
  return permissionFrom(Camera.requestCameraPermissionsAsync);
}

async function permissionFrom(source: () => Promise<PermissionResponse>): Promise<CameraPermission> {
  try {
    const { granted, canAskAgain } = await source();
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  } catch {
    return 'unavailable';
  }
}

/** The app's page in the system's settings. */
export async function openAppSettings(): Promise<void> {
  await Linking.openSettings();
}
