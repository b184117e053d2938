import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { protectPage } from './protectPage.mjs';
import { expoSettings, installPackages, pageSettings, root, run } from './setUp.mjs';

const platforms = process.argv.length > 2 ? process.argv.slice(2) : ['web', 'android', 'ios'];

/** What makes the page start faster than Expo leaves it. */
function speedUpStart(site) {
  const page = path.join(site, 'index.html');
  let html = fs.readFileSync(page, 'utf8');
  const scriptTag = (name) => new RegExp(`<script src="([^"]*/${name}-[^"]*)" defer></script>`);

  // The script of what screens share is fetched after the start, and runs with the first of them: see
  // `screenScripts.web.ts`.
  const link = '<link id="shared-script" as="script" fetchpriority="low" href="$1">';
  html = html.replace(scriptTag('__common'), link);

  // The browser takes a moment to hand over what the page has stored. It may do so while the scripts arrive.
  html = html.replace('</body>', '<script>try { localStorage.length } catch {}</script>\n</body>');

  // One script in place of two. Nearly all that it holds is called at the start: told so, a browser compiles it beside
  // the page and keeps the result, in place of stopping at each function. Without it a start is 10 ms shorter on a slow
  // phone, but the longest pause of a large report grows by 30.
  const [loaderTag, loader] = scriptTag('__expo-metro-runtime').exec(html);
  const [, start] = scriptTag('index').exec(html);
  const script = [loader, start].map((address) => fs.readFileSync(path.join(site, address), 'utf8'));
  // A style for browsers of 2020. All others refuse it with an exception, and making their first one takes time.
  script[1] = script[1].replace(/,'button::-moz-focus-inner[^']*'/, '');
  fs.writeFileSync(path.join(site, start), ['//# allFunctionsCalledOnLoad', ...script].join('\n'));
  fs.writeFileSync(page, html.replace(loaderTag, ''));
}

installPackages();
// Expo reads `app.config.ts` before the `.env` file, and the policy of the page is made of the same settings.
createRequire(import.meta.url)('@expo/env').loadProjectEnv(root, { mode: 'production', silent: true });
for (const platform of platforms) {
  const options = ['--platform', platform, '--output-dir', `dist/${platform}`];
  // Crash reports of phones are read with the maps. In the browser anyone could fetch them.
  if (platform !== 'web') options.push('--source-maps', 'external');
  const settings = platform === 'web' ? { ...expoSettings, ...pageSettings } : expoSettings;
  run(process.execPath, ['node_modules/expo/bin/cli', 'export', ...options], settings);
  if (platform !== 'web') continue;
  const site = path.join(root, 'dist/web');
  speedUpStart(site);
  protectPage(site);
}
