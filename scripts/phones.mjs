import fs from 'node:fs';
import { expoSettings, installPackages, run, testSettings } from './setUp.mjs';

// Starts the release scripts of both systems, or of those named, with stand-ins for the native side.

installPackages();
for (const system of process.argv.length > 2 ? process.argv.slice(2) : ['android', 'ios']) {
  const folder = `dist/phones/${system}`;
  fs.rmSync(folder, { recursive: true, force: true });
  // Node runs no bytecode.
  const options = ['--platform', system, '--no-bytecode', '--output-dir', folder];
  run(process.execPath, ['node_modules/expo/bin/cli', 'export', ...options], {
    ...expoSettings,
    ...testSettings,
  });
  run(process.execPath, ['--import', 'tsx', 'e2e/phones/start.ts', system]);
}
