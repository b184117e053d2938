import fs from 'node:fs';
import path from 'node:path';
import { findBrowser, installBrowser, installPackages, root, run } from './setUp.mjs';

// Takes pictures of the app's screens, and counts what is hard to read or to press: npm run look

installPackages();
installBrowser();
if (!fs.existsSync(path.join(root, 'dist/web'))) run(process.execPath, ['scripts/build.mjs', 'web']);
run(process.execPath, ['--import', 'tsx', 'scripts/look/tour.ts', ...process.argv.slice(2)], {
  CHROMIUM: findBrowser(),
});
