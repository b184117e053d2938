import { createHash } from 'node:crypto';
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { pageSettings, root } from './setUp.mjs';

const { getConfig } = createRequire(import.meta.url)('expo/config');

/** The settings that the page was built with. */
function settings() {
  Object.assign(process.env, pageSettings);
  return getConfig(root, { skipSDKVersionRequirement: true }).exp.extra;
}

const hostOf = (address) => (address?.startsWith('http') ? new URL(address).origin : '');

/** What the page may load and whom it may ask. Frames inherit it, so what their pages load is here too. */
function policy(html, extra) {
  const servers = [extra.production ? extra.apiProduction : extra.apiStaging, extra.cloudHost].map(hostOf);
  const services = [hostOf(extra.sentryDsn), extra.mixpanelToken && 'https://api.mixpanel.com'];
  const inline = [...html.matchAll(/<script>(.*?)<\/script>/gs)].map(
    ([, script]) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`,
  );
  const sources = {
    'default-src': ["'self'"],
    'script-src': ["'self'", "'wasm-unsafe-eval'", ...inline, extra.jqueryScript, extra.bootstrapScript],
    'style-src': ["'self'", "'unsafe-inline'", extra.bootstrapStyle],
    'font-src': ["'self'", 'data:'],
    // Photos lie wherever the image host keeps them.
    'img-src': ["'self'", 'https:', 'data:', 'blob:', ...servers],
    'connect-src': ["'self'", 'data:', 'blob:', ...servers, ...services],
    'worker-src': ["'self'", 'blob:'],
    // Fetched documents.
    'frame-src': ['blob:'],
    'object-src': ['blob:'],
    'base-uri': ["'none'"],
    'form-action': ["'none'"],
  };
  return Object.entries(sources)
    .map(([kind, allowed]) => [kind, ...new Set(allowed.filter(Boolean))].join(' '))
    .join('; ');
}

/** Everything in the folder can be read by anybody. */
function refuseSecrets(site) {
  const secret = process.env.QUILLMERE_CLOUD_SECRET;
  if (!secret) return;
  for (const file of fs.readdirSync(site, { recursive: true })) {
    const place = path.join(site, file);
    if (!/\.(js|html|json)$/.test(file) || !fs.readFileSync(place, 'utf8').includes(secret)) continue;
    fs.rmSync(site, { recursive: true });
    throw new Error(`The secret of the image host (QUILLMERE_CLOUD_SECRET) would be readable in ${file}.`);
  }
}

/** Gives the built page its content security policy, and sees that no secret is in it. */
export function protectPage(site) {
  refuseSecrets(site);
  const page = path.join(site, 'index.html');
  const html = fs.readFileSync(page, 'utf8');
  const tag = `<meta http-equiv="Content-Security-Policy" content="${policy(html, settings())}">`;
  fs.writeFileSync(page, html.replace('<head>', `<head>\n    ${tag}`));
}
