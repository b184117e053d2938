import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { findFaults } from './native/findFaults.mjs';
import { expoSettings, installPackages, root, run } from './setUp.mjs';

// Generates the Android and iOS projects in a scratch folder, and looks into them for what would keep them from being
// built, from starting, or from their store.

installPackages();
const scratch = fs.mkdtempSync(path.join(os.tmpdir(), 'quillmere-native-'));
process.on('exit', () => fs.rmSync(scratch, { recursive: true, force: true }));

const { version } = JSON.parse(fs.readFileSync(path.join(root, 'node_modules/expo/package.json'), 'utf8'));
const template = `expo-template-bare-minimum@${version.split('.')[0]}`;
run('npm', ['pack', '--silent', template, '--pack-destination', scratch]);
const tarball = fs.readdirSync(scratch).find((file) => file.endsWith('.tgz'));

/** The stand-in for a settings file or certificate of an outside service, as the project sees it. */
function write(name, content) {
  fs.writeFileSync(path.join(scratch, name), content);
  return `../${name}`;
}

const allServices = {
  QUILLMERE_FIREBASE_ANDROID_FILE: write('google-services.json', '{}'),
  QUILLMERE_FIREBASE_IOS_FILE: write('GoogleService-Info.plist', '<plist version="1.0"><dict/></plist>'),
  QUILLMERE_FACEBOOK_APP_ID: '1',
  QUILLMERE_FACEBOOK_CLIENT_TOKEN: 'token',
  QUILLMERE_GOOGLE_WEB_CLIENT_ID: '2.apps.googleusercontent.com',
  QUILLMERE_GOOGLE_IOS_CLIENT_ID: '1.apps.googleusercontent.com',
  QUILLMERE_UPDATES_URL: 'https://updates.example/manifest',
  // A full path has to do as well.
  QUILLMERE_UPDATES_CERTIFICATE: path.join(
    scratch,
    'project',
    write('certificate.pem', '-----BEGIN CERTIFICATE-----'),
  ),
  QUILLMERE_MIXPANEL_TOKEN: 'token',
  QUILLMERE_SENTRY_DSN: 'https://key@reports.example/1',
  QUILLMERE_SENTRY_ORG: 'quillmere',
  QUILLMERE_SENTRY_PROJECT: 'app',
};

const isOutside = (name) =>
  ['android', 'ios', 'dist', '.git', '.expo'].includes(name) || name.startsWith('.env');

/** Both projects in a copy of this one. */
function generate() {
  const project = path.join(scratch, 'project');
  fs.rmSync(project, { recursive: true, force: true });
  fs.mkdirSync(project);
  for (const entry of fs.readdirSync(root, { withFileTypes: true })) {
    if (isOutside(entry.name)) continue;
    const [from, to] = [path.join(root, entry.name), path.join(project, entry.name)];
    if (entry.isDirectory()) fs.symlinkSync(from, to, 'junction');
    else fs.copyFileSync(from, to);
  }
  const options = ['prebuild', project, '--no-install', '--template', path.join(scratch, tarball)];
  run(process.execPath, ['node_modules/expo/bin/cli', ...options], { ...expoSettings, CI: '1' });
  return project;
}

for (const [name, settings] of [
  ['no outside service', {}],
  ['all outside services', allServices],
]) {
  console.log(`\nWith ${name}:`);
  // The builds read the settings once more when they link the packages.
  Object.assign(process.env, settings);
  const faults = findFaults(generate(), settings === allServices);
  for (const fault of faults) console.error(`✖ ${fault}`);
  if (faults.length > 0) process.exitCode = 1;
}
