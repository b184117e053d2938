import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { expoSettings, installPackages, root, run } from './setUp.mjs';

// Generates the Android and iOS projects in a scratch folder, to see that app.config.ts and its plugins hold.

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
  QUILLMERE_GOOGLE_IOS_CLIENT_ID: '1.apps.googleusercontent.com',
  QUILLMERE_UPDATES_URL: 'https://updates.example/manifest',
  QUILLMERE_UPDATES_CERTIFICATE: write('certificate.pem', ''),
  QUILLMERE_SENTRY_ORG: 'quillmere',
  QUILLMERE_SENTRY_PROJECT: 'app',
};

for (const [name, settings] of Object.entries({
  'no outside service': {},
  'all outside services': allServices,
})) {
  console.log(`\nWith ${name}:`);
  const project = path.join(scratch, 'project');
  fs.rmSync(project, { recursive: true, force: true });
  fs.mkdirSync(project);
  for (const entry of fs.readdirSync(root, { withFileTypes: true })) {
    if (['android', 'ios', 'dist', '.git', '.expo'].includes(entry.name)) continue;
    const [from, to] = [path.join(root, entry.name), path.join(project, entry.name)];
    if (entry.isDirectory()) fs.symlinkSync(from, to, 'junction');
    else fs.copyFileSync(from, to);
  }
  const options = ['prebuild', project, '--no-install', '--template', path.join(scratch, tarball)];
  run(process.execPath, ['node_modules/expo/bin/cli', ...options], { ...expoSettings, CI: '1', ...settings });
}
