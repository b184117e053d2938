import { Linking } from 'react-native';

/** Hands an address to the system. Rejects when no app opens it. Callers check the address first. */
export async function openExternal(address: string): Promise<void> {
  await Linking.openURL(address);
}

/** Whether an app on the device opens such addresses. */
export async function canOpenExternal(address: string): Promise<boolean> {
  return Linking.canOpenURL(address);
}
