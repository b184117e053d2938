import { expoSettings, installPackages, run } from './setUp.mjs';

const platforms = process.argv.length > 2 ? process.argv.slice(2) : ['web', 'android', 'ios'];

installPackages();
for (const platform of platforms) {
  const options = ['--platform', platform, '--output-dir', `dist/${platform}`];
  // Crash reports of phones are read with the maps. In the browser anyone could fetch them.
  if (platform !== 'web') options.push('--source-maps', 'external');
  run(process.execPath, ['node_modules/expo/bin/cli', 'export', ...options], expoSettings);
}
