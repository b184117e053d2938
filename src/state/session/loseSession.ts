import { clearAccountData } from './clearAccountData';

let leaving: Promise<void> | undefined;

/**
 * Call it when the server has ended the session: the account's records leave the device as at a sign-out, and its
 * unsent work waits for the next sign-in. Several requests may call it at once.
 */
export function loseSession(): Promise<void> {
  leaving ??= clearAccountData().finally(() => (leaving = undefined));
  return leaving;
}
