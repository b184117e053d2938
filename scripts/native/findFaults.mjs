/*
 * Compares generated Android and iOS projects with fixed lists of what they should link, ask for
 * and explain, and returns the differences as sentences; an empty array means that none were
 * found. `findFaults` first asks which packages each platform links, since the checks of Gradle
 * files and manifests go through that list. The lists are compared both ways, so a new permission
 * or reason has to be entered here as well.
 */
import fs from 'node:fs';
import path from 'node:path';
import { linkedPackages } from './linkedPackages.mjs';

const kits = {
  android: [
    '@react-native-firebase/analytics',
    '@react-native-firebase/app',
    '@react-native-firebase/messaging',
    '@react-native-google-signin/google-signin',
    '@sentry/react-native',
    'mixpanel-react-native',
    'react-native-fbsdk-next',
  ],
};
// Added afterwards because it builds on the Android list. The tracking package is looked for on
// iOS alone: linked on Android, it isn't reported.
kits.ios = [...kits.android, 'expo-tracking-transparency'];

/** A permission more is a question of the store, and one less a function that fails. */
const permissions = [
  'android.permission.ACCESS_NETWORK_STATE',
  'android.permission.ACCESS_WIFI_STATE',
  'android.permission.CAMERA',
  'android.permission.INTERNET',
  'android.permission.READ_EXTERNAL_STORAGE',
  'android.permission.VIBRATE',
  'android.permission.WRITE_EXTERNAL_STORAGE',
];
/**
 * Expected only when the services are set up; without them the same permission is reported as too
 * much.
 */
const permissionsOfServices = ['android.permission.WAKE_LOCK'];

/** Texts without which iOS ends an app that asks, or Apple refuses it. */
const reasons = [
  'NSCameraUsageDescription',
  'NSMicrophoneUsageDescription',
  'NSMotionUsageDescription',
  'NSPhotoLibraryAddUsageDescription',
  'NSPhotoLibraryUsageDescription',
];
const reasonsOfServices = ['NSUserTrackingUsageDescription'];

/** Calls that Gradle 9 no longer has. */
const deadCalls = /\bjcenter\s*\(|^\s*compile[\s(]+['"]|(?<!providers\.)\bexec\s*\{|plugin:\s*['"]maven['"]/m;

const read = (...parts) => fs.readFileSync(path.join(...parts), 'utf8');

/**
 * Order plays no part: [a, b] found where [b, c] is expected gives "a is too much" and "c is
 * missing".
 */
function difference(what, found, expected) {
  const more = found.filter((name) => !expected.includes(name));
  const less = expected.filter((name) => !found.includes(name));
  return [
    ...more.map((name) => `${what}: ${name} is too much`),
    ...less.map((name) => `${what}: ${name} is missing`),
  ];
}

/** What the Podfile keeps out of Expo's modules. */
function excludedModules(project) {
  // A Podfile without the exclusion gives an empty text, which `split` turns into one empty name;
  // the filter drops it. Otherwise `slice` takes the quotes off each name.
  const [, names = ''] = /use_expo_modules!\(exclude: \[(.*)\]\)/.exec(read(project, 'ios/Podfile')) ?? [];
  return names
    .split(', ')
    .filter(Boolean)
    .map((name) => name.slice(1, -1));
}

function packagesWithDeadCalls(project, packages) {
  return packages.filter((name) => {
    const folder = path.join(project, 'node_modules', name, 'android');
    // A package without an `android` folder has nothing to search. Only Gradle files directly in
    // that folder are read, not those further down.
    const files = fs.existsSync(folder) ? fs.readdirSync(folder) : [];
    return files.some((file) => /\.gradle(\.kts)?$/.test(file) && deadCalls.test(read(folder, file)));
  });
}

/** What Gradle makes of the manifests of the app and its packages. */
function mergedPermissions(project, packages) {
  // Both sets are filled from all manifests before they are compared, so a removal in the app's
  // manifest, which is read first, still strikes out what a package asks for later.
  const wanted = new Set();
  const removed = new Set();
  const manifests = ['android/app', ...packages.map((name) => `node_modules/${name}/android`)];
  for (const folder of manifests) {
    const file = path.join(project, folder, 'src/main/AndroidManifest.xml');
    if (!fs.existsSync(file)) continue;
    for (const [tag, name] of read(file).matchAll(/<uses-permission[^>]*?android:name="([^"]+)"[^>]*>/g))
      (tag.includes('tools:node="remove"') ? removed : wanted).add(name);
  }
  return [...wanted].filter((name) => !removed.has(name));
}

/** What would keep a generated project from being built, from starting, or from its store. */
export function findFaults(project, hasServices) {
  // The exclusions come from the Podfile, so Android is asked without any.
  const linked = {
    android: linkedPackages(project, 'android', []),
    ios: linkedPackages(project, 'ios', excludedModules(project)),
  };
  const isKit = (platform) => (name) => kits[platform].includes(name);
  const info = read(project, 'ios/Quillmere/Info.plist');
  // Only known kits are compared, and other packages pass without a word. Without services the
  // expected list is empty, so any kit still linked is a fault; with them, each one has to be
  // there.
  const faults = ['android', 'ios'].flatMap((platform) =>
    difference(
      `Kits on ${platform}`,
      linked[platform].filter(isKit(platform)),
      hasServices ? kits[platform] : [],
    ),
  );
  faults.push(
    ...packagesWithDeadCalls(project, linked.android).map((name) => `Gradle 9 can't build ${name}`),
    ...difference('Permissions of Android', mergedPermissions(project, linked.android), [
      ...permissions,
      ...(hasServices ? permissionsOfServices : []),
    ]),
    ...difference('Reasons on iOS', info.match(/NS\w+UsageDescription/g) ?? [], [
      ...reasons,
      ...(hasServices ? reasonsOfServices : []),
    ]),
  );
  if (!info.includes('UIApplicationSceneManifest')) faults.push('The iOS app has no scene manifest');
  return faults;
}
