import type { IncomingHttpHeaders } from 'node:http';

/**
 * Whether the app itself may have sent a request: by script, and from its own site. Pictures, links, downloads and
 * prefetches bring the user's session too, and a stranger can cause them. Phones and old browsers (before 2023) don't
 * send these headers.
 */
export const isAskedByApp = (headers: IncomingHttpHeaders): boolean =>
  (headers['sec-fetch-dest'] ?? 'empty') === 'empty' &&
  (headers['sec-fetch-mode'] ?? 'cors') === 'cors' &&
  headers['sec-fetch-site'] !== 'cross-site';
