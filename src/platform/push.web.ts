// Push messages go to phones only.

export const hasPush = false;

export async function isPushPermitted(): Promise<boolean> {
  return false;
}

export async function askPushPermission(): Promise<boolean> {
  return false;
}

export async function registerForPush(): Promise<void> {}

export async function pushToken(): Promise<string> {
  return '';
}

export function onPushTokenChange(_listener: (token: string) => void): () => void {
  return () => {};
}

export async function deletePushToken(): Promise<void> {}

export function installBackgroundPushHandler(): void {}
