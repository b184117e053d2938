import type { Answer } from './Answer';

const notNow = [408, 429];

/**
 * Whether the server itself has processed the request. It hasn't when it was down or busy, nor when something else has
 * answered, such as the sign-in page of a hotel's network.
 */
export function isProcessed({ status, data }: Answer<unknown>): boolean {
  if (status === 204 || status === 404) return true;
  return status < 500 && !notNow.includes(status) && typeof data === 'object' && data !== null;
}
