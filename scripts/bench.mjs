/*
 * Installs what the benchmark needs, builds the web app and an empty one, and hands both folders
 * to the report.
 */
import path from 'node:path';
import { exportEmptyApp } from './bench/exportEmptyApp.mjs';
import { findBrowser, installBrowser, installPackages, root, run } from './setUp.mjs';

installPackages();
installBrowser();
run(process.execPath, ['scripts/build.mjs', 'web']);
const folders = [exportEmptyApp(), path.join(root, 'dist/web')];
run(process.execPath, ['--import', 'tsx', 'scripts/bench/report.ts', ...folders], {
  CHROMIUM: findBrowser(),
});
