import { apiBaseUri } from './buildSettings';
import { platformFetch } from './http';

const timeOut = 10_000;

/** The status with which our server answers, or 0 when it doesn't. Without cookies, this can't touch the session. */
export async function askServer(): Promise<number> {
  const cancellation = new AbortController();
  const timer = setTimeout(() => cancellation.abort(), timeOut);
  try {
    const init: RequestInit = { method: 'HEAD', credentials: 'omit', signal: cancellation.signal };
    return (await platformFetch(apiBaseUri, init)).status;
  } catch {
    return 0;
  } finally {
    clearTimeout(timer);
  }
}
