import fs from 'node:fs';
import path from 'node:path';
import { findBrowser, installBrowser, installPackages, root, run } from './setUp.mjs';

installPackages();
installBrowser();
if (!fs.existsSync(path.join(root, 'dist/web'))) run(process.execPath, ['scripts/build.mjs', 'web']);

const wanted = process.argv.slice(2);
const walks = fs
  .readdirSync(path.join(root, 'e2e'))
  .filter(
    (file) => file.endsWith('.walk.ts') && (!wanted.length || wanted.some((name) => file.includes(name))),
  );
run(
  process.execPath,
  ['--import', 'tsx', '--test', '--test-reporter=spec', ...walks.map((file) => `e2e/${file}`)],
  {
    CHROMIUM: findBrowser(),
  },
);
