/*
 * Checks types, lint and the browser build side by side, then runs the unit tests and the walks. A
 * failed step doesn't stop the later ones, except that the walks need the build to have succeeded.
 */
import { findBrowser, installBrowser, installPackages, testSettings } from './setUp.mjs';
import { close, step } from './steps.mjs';

installPackages();
installBrowser();

const { execPath } = process;
const [, , isBuilt] = await Promise.all([
  step('Types', execPath, ['node_modules/typescript/bin/tsc', '--noEmit'], { isQuiet: true }),
  step('Lint', execPath, ['scripts/lint.mjs', '--whole'], { isQuiet: true }),
  step('Browser build', execPath, ['scripts/build.mjs', 'web'], { env: testSettings, isQuiet: true }),
]);
await step('Unit tests', execPath, ['node_modules/jest/bin/jest.js', '--silent']);
if (isBuilt) await step('Walks', execPath, ['scripts/walks.mjs'], { env: { CHROMIUM: findBrowser() } });
close();
