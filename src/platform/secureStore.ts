import * as SecureStore from 'expo-secure-store';

import * as plain from './keyValueStore';

// Readable from the first unlocking on, since push messages wake the app behind a locked screen.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Stands in plain storage for a secret that the secure store holds. */
const marker = '*';

/**
 * Secrets, kept in the system's secure store. On iOS, that store stays when the app is deleted. So a secret counts only
 * with its marker in plain storage, which is deleted with the app and with everything else that is cleared.
 */
export async function getSecret(key: string): Promise<string | null> {
  const entry = await plain.getItem(key);
  if (entry === marker) return SecureStore.getItemAsync(key, options);
  if (entry === null) {
    await SecureStore.deleteItemAsync(key, options);
    return null;
  }
  // Versions before the secure store left the secret itself here.
  await setSecret(key, entry);
  return entry;
}

export async function setSecret(key: string, text: string): Promise<void> {
  await SecureStore.setItemAsync(key, text, options);
  await plain.setItem(key, marker);
}

export async function removeSecret(key: string): Promise<void> {
  await plain.removeItem(key);
  await SecureStore.deleteItemAsync(key, options);
}
