import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

// Runs before any package is there: only what Node brings.

export const root = path.resolve(import.meta.dirname, '..');

/** Runs a command to its end, and ends this one with it when it fails. */
export function run(command, args, env = {}) {
  const shell = process.platform === 'win32' && command !== process.execPath;
  const options = {
    cwd: root,
    stdio: ['ignore', 'inherit', 'inherit'],
    shell,
    env: { ...process.env, ...env },
  };
  const { status, error } = spawnSync(command, args, options);
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
}

/** Expo asks the internet for newer versions and waits for the answer, unless it is told to stay offline. */
export const expoSettings = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** Tests try the app on the development server, whatever a release has in its `.env` file. */
export const testSettings = { EXPO_NO_DOTENV: '1' };

/** Tells `app.config.ts` that the scripts will lie open to everybody. */
export const pageSettings = { QUILLMERE_FOR_BROWSERS: '1' };

function packagesOf(lockFile) {
  try {
    return JSON.parse(fs.readFileSync(path.join(root, lockFile), 'utf8')).packages;
  } catch {
    return {};
  }
}

/** Installs the packages of the lock file, unless they are there. */
export function installPackages() {
  const installed = packagesOf('node_modules/.package-lock.json');
  const isMissing = ([folder, { version, optional }]) =>
    folder !== '' && !optional && installed[folder]?.version !== version;
  if (!Object.entries(packagesOf('package-lock.json')).some(isMissing)) return;
  console.log('Installing packages, which takes a minute or two ...');
  run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error'], {
    SENTRYCLI_SKIP_DOWNLOAD: '1',
  });
}

const browserNames = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
];
const browserPlaces = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:/Program Files/Google/Chrome/Application/chrome.exe',
  'C:/Program Files (x86)/Microsoft/Edge/Application/msedge.exe',
];

function findCommand(name) {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  return folders.map((folder) => path.join(folder, name)).find((file) => fs.existsSync(file));
}

/** The browser of the walks: that of the setting CHROMIUM, an installed one, or Playwright's own. */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const { chromium } = createRequire(import.meta.url)('playwright-core');
  const installed = browserNames.map(findCommand).find(Boolean);
  return installed ?? [...browserPlaces, chromium.executablePath()].find((file) => fs.existsSync(file));
}

/** Installs a browser, unless one is there. */
export function installBrowser() {
  if (findBrowser()) return;
  console.log('Installing a browser ...');
  if (process.getuid?.() === 0 && findCommand('apt-get')) {
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    run('apt-get', ['update', '-q'], env);
    run('apt-get', ['install', '-qy', '--no-install-recommends', 'chromium', 'fonts-liberation'], env);
  } else {
    run(process.execPath, ['node_modules/playwright-core/cli.js', 'install', 'chromium']);
  }
}
