import { giveUpRequests } from '#/core/requests/send';
import { TokenStorage } from '#/core/storage/TokenStorage';

/** The user has left the account: lists that are still fetched for later would tell them that the session has expired. */
export function endRequests(): void {
  TokenStorage.removeAccessToken();
  giveUpRequests();
}
