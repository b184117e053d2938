import { execFileSync } from 'node:child_process';

/** The lists that both native builds ask for: the packages of React Native, and the modules of Expo. */
const commands = {
  android: [
    ['react-native-config', 'android'],
    ['resolve', 'android'],
  ],
  ios: [
    ['react-native-config', 'ios'],
    ['resolve', 'apple'],
  ],
};

function ask(project, command, platform, excluded) {
  const tool = 'node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js';
  const options = [command, '--platform', platform, '--json'];
  if (excluded.length > 0) options.push('--exclude', ...excluded);
  const output = execFileSync(process.execPath, [tool, ...options], { cwd: project, encoding: 'utf8' });
  return JSON.parse(output);
}

/**
 * The names of all packages whose native code a project links on `android` or `ios`.
 * @param {string} project
 * @param {'android' | 'ios'} platform
 * @param {string[]} excludedModules What the Podfile keeps out of Expo's modules.
 * @returns {string[]}
 */
export function linkedPackages(project, platform, excludedModules) {
  const [packages, modules] = commands[platform].map(([command, name]) =>
    ask(project, command, name, name === 'apple' ? excludedModules : []),
  );
  const names = [
    ...Object.keys(packages.dependencies),
    ...modules.modules.map(({ packageName }) => packageName),
  ];
  return [...new Set(names)].sort();
}
