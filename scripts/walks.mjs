/*
 * Runs the end-to-end walks twice, first in a browser with Node's test runner and then for Android
 * and iOS with Jest, and closes with the total. Arguments narrow the choice to files whose names
 * contain one of them. An existing web build is used as it is, so changes to the app need a new
 * build first.
 */
import fs from 'node:fs';
import path from 'node:path';
import { findBrowser, installBrowser, installPackages, root, run, testSettings } from './setUp.mjs';
import { close, step } from './steps.mjs';

installPackages();
installBrowser();
if (!fs.existsSync(path.join(root, 'dist/web')))
  run(process.execPath, ['scripts/build.mjs', 'web'], testSettings);

const wanted = process.argv.slice(2);
const walks = fs
  .readdirSync(path.join(root, 'e2e'))
  .filter(
    (file) => file.endsWith('.walk.ts') && (!wanted.length || wanted.some((name) => file.includes(name))),
  )
  .map((file) => `e2e/${file}`);

const { execPath } = process;
await step(
  'Walks in the browser',
  execPath,
  ['--import', 'tsx', '--test', '--test-reporter=spec', ...walks],
  { env: { CHROMIUM: findBrowser() } },
);

// Phones take a third of the walks at each run, and another one the next time.
const isWhole = wanted.length > 0 || process.env.WALKS === 'all';
/**
 * The minute of the clock chooses the part: minute 7 gives 1 + 7 % 3 = 2. Runs within the same
 * minute therefore repeat the same third.
 */
const shard = 1 + (Math.floor(Date.now() / 60_000) % 3);
const jest = ['node_modules/jest/bin/jest.js', '-c', 'e2e/jest.config.js', '--forceExit', '--verbose'];
await step(`Walks on Android and iOS${isWhole ? '' : `, part ${shard} of 3`}`, execPath, [
  ...jest,
  ...(isWhole ? [] : [`--shard=${shard}/3`]),
  '--runTestsByPath',
  ...walks,
]);
close();
