import type { IncomingHttpHeaders } from 'node:http';

/**
 * Whether the app itself may have sent a request: by script, and from its own site. Pictures, links, downloads and what
 * is fetched ahead bring the user's session too, and a stranger can cause them. Phones say nothing of all this, nor do
 * browsers from before 2023.
 */
export const isAskedByApp = (headers: IncomingHttpHeaders): boolean =>
  (headers['sec-fetch-dest'] ?? 'empty') === 'empty' &&
  (headers['sec-fetch-mode'] ?? 'cors') === 'cors' &&
  headers['sec-fetch-site'] !== 'cross-site';
