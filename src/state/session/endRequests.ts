import { giveUpRequests } from '#/core/requests/send';
import { TokenStorage } from '#/core/storage/TokenStorage';

/** Ends all requests after a sign-out: those in the background would report that the session has expired. */
export function endRequests(): void {
  TokenStorage.removeAccessToken();
  giveUpRequests();
}
