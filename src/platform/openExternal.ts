import { Linking } from 'react-native';

/** Hands an address to the system. Rejects when no app opens it. Callers check the address first. */
export async function openExternal(address: string): Promise<void> {
  await Linking.openURL(address);
}
