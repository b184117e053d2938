import fs from 'node:fs';
import path from 'node:path';
import { expoSettings, installPackages, root, run } from './setUp.mjs';

const platforms = process.argv.length > 2 ? process.argv.slice(2) : ['web', 'android', 'ios'];

/** The script of what screens share is only fetched, and runs with the first of them: see `sharedScript.web.ts`. */
function postponeSharedScript(page) {
  const html = fs.readFileSync(page, 'utf8');
  const script = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
  const link = '<link id="shared-script" rel="preload" as="script" fetchpriority="low" href="$1">';
  fs.writeFileSync(page, html.replace(script, link));
}

installPackages();
for (const platform of platforms) {
  const options = ['--platform', platform, '--output-dir', `dist/${platform}`];
  // Crash reports of phones are read with the maps. In the browser anyone could fetch them.
  if (platform !== 'web') options.push('--source-maps', 'external');
  run(process.execPath, ['node_modules/expo/bin/cli', 'export', ...options], expoSettings);
  if (platform === 'web') postponeSharedScript(path.join(root, 'dist/web/index.html'));
}
