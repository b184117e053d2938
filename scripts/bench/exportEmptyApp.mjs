/*
 * Writes a tiny Expo project into `dist/empty` and exports it for the web with the repository's
 * own Expo, as a base to compare the real app with.
 */
import fs from 'node:fs';
import path from 'node:path';
import { expoSettings, root, run } from '../setUp.mjs';

/**
 * Objects are written as JSON and texts as they stand. The project has no packages of its own, so
 * Metro has to watch those of the root, which lie outside its folder.
 */
const files = {
  'package.json': { name: 'empty', version: '1.0.0', main: 'index.js' },
  'app.json': { expo: { name: 'Empty', slug: 'empty', platforms: ['web'], web: { output: 'single' } } },
  'index.js': `
    import { registerRootComponent } from 'expo';
    import { createElement } from 'react';
    import { Text, View } from 'react-native';
    registerRootComponent(() => createElement(View, null, createElement(Text, null, 'Nothing here')));`,
  'metro.config.js': `
    const config = require('expo/metro-config').getDefaultConfig(__dirname);
    module.exports = { ...config, watchFolders: [${JSON.stringify(path.join(root, 'node_modules'))}] };`,
};

/** Exports an app that shows one line, made with the same packages: what every Expo app costs. */
export function exportEmptyApp() {
  const folder = path.join(root, 'dist/empty');
  fs.mkdirSync(folder, { recursive: true });
  for (const [name, content] of Object.entries(files)) {
    fs.writeFileSync(
      path.join(folder, name),
      typeof content === 'string' ? content : JSON.stringify(content),
    );
  }
  run(process.execPath, ['node_modules/expo/bin/cli', 'export', folder, '--platform', 'web'], expoSettings);
  // Without an output folder given, Expo exports to `dist` inside the project.
  return path.join(folder, 'dist');
}
