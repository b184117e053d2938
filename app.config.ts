import fs from 'node:fs';
import path from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withGradleProperties,
  withPodfile,
} from 'expo/config-plugins';
import type { ExpoConfig } from 'expo/config';

import unusedPackages from './scripts/native/unusedPackages';

const green = '#007944';

/** One setting of this build, from the environment or an ignored `.env` file; an empty one counts as unset. */
const setting = (name: string) => process.env[`QUILLMERE_${name}`] || undefined;

const production = setting('PRODUCTION') === '1';

/** Both stores refuse a package whose number they have seen before. */
const buildNumber = setting('BUILD_NUMBER') ?? '1';

// An outside service whose key isn't set stays off: its plugin is left out here, its native code by `unusedPackages`,
// and its module in src/platform says so in the log.
const googleServices = { android: setting('FIREBASE_ANDROID_FILE'), ios: setting('FIREBASE_IOS_FILE') };
const firebase = Boolean(googleServices.android && googleServices.ios);
const facebook = { appId: setting('FACEBOOK_APP_ID'), clientToken: setting('FACEBOOK_CLIENT_TOKEN') };
const googleIosClientId = setting('GOOGLE_IOS_CLIENT_ID');
const sentry = { organization: setting('SENTRY_ORG'), project: setting('SENTRY_PROJECT') };
const updates = { url: setting('UPDATES_URL'), certificate: certificateAt(setting('UPDATES_CERTIFICATE')) };

/**
 * The path from this folder, which is the only one that Expo takes. It would take an empty or unreadable certificate for
 * none, and then check no package at all; and whatever else the file holds would lie in every installed app.
 */
function certificateAt(file: string | undefined) {
  if (!file) return undefined;
  const place = path.resolve(__dirname, file);
  const text = fs.readFileSync(place, 'utf8');
  const refuse = (fault: string) => new Error(`QUILLMERE_UPDATES_CERTIFICATE names ${file}, which ${fault}.`);
  if (!text.includes('-----BEGIN CERTIFICATE-----')) throw refuse('holds no certificate');
  if (text.includes('PRIVATE KEY-----')) throw refuse('also holds a private key');
  return path.relative(__dirname, place);
}

/** Set by the scripts that make a page. */
const isForBrowsers = setting('FOR_BROWSERS') === '1';
const signsUploads = production && !isForBrowsers;

/** Read by the app through `#/platform/buildSettings`. */
const extra = {
  production,
  apiProduction: setting('API_PRODUCTION') ?? '/server/',
  apiStaging: setting('API_STAGING') ?? '/server/',
  sentryDsn: setting('SENTRY_DSN'),
  mixpanelToken: setting('MIXPANEL_TOKEN'),
  crispWebsiteId: setting('CRISP_WEBSITE_ID'),
  // Uploads are signed by the production builds of phones. A page's scripts can be read by anybody.
  cloudHost: setting('CLOUD_HOST') ?? '/server/image-host/',
  cloudPhotos: setting('CLOUD_PHOTOS') ?? '/server/uploads/',
  cloudName: setting('CLOUD_NAME'),
  cloudKey: signsUploads ? setting('CLOUD_KEY') : undefined,
  cloudSecret: signsUploads ? setting('CLOUD_SECRET') : undefined,
  cloudPreset: signsUploads ? undefined : setting('CLOUD_PRESET'),
  sampleQrPicture: setting('SAMPLE_QR_PICTURE'),
  firebase,
  facebookAppId: facebook.clientToken && facebook.appId,
  googleWebClientId: setting('GOOGLE_WEB_CLIENT_ID'),
  googleIosClientId,
  appStoreId: setting('APP_STORE_ID'),
  knowledgeBase: setting('KNOWLEDGE_BASE'),
  feedbackPortal: setting('FEEDBACK_PORTAL'),
  facebookGroup: setting('FACEBOOK_GROUP'),
  deleteAccountHelp: setting('DELETE_ACCOUNT_HELP'),
  instagramProfile: setting('INSTAGRAM_PROFILE'),
  facebookProfile: setting('FACEBOOK_PROFILE'),
  twitterProfile: setting('TWITTER_PROFILE'),
  supportEmail: setting('SUPPORT_EMAIL'),
  blog: setting('BLOG'),
  predictionHelp: setting('PREDICTION_HELP'),
  bootstrapStyle: setting('BOOTSTRAP_STYLE'),
  jqueryScript: setting('JQUERY_SCRIPT'),
  bootstrapScript: setting('BOOTSTRAP_SCRIPT'),
  termsOfService: setting('TERMS_OF_SERVICE'),
  privacyPolicy: setting('PRIVACY_POLICY'),
  updatesKeyIos: setting('UPDATES_KEY_IOS'),
  updatesKeyAndroid: setting('UPDATES_KEY_ANDROID'),
};

/** The cached lists of a large rabbitry outgrow Android's usual 6 MB. */
const withStorageSize: ConfigPlugin<number> = (config, megabytes) =>
  withGradleProperties(config, (gradle) => {
    const key = 'AsyncStorage_db_size_in_MB';
    gradle.modResults = [
      ...gradle.modResults.filter((line) => line.type !== 'property' || line.key !== key),
      { type: 'property', key, value: String(megabytes) },
    ];
    return gradle;
  });

/** Some kits are linked a second time, as modules of Expo, which doesn't ask react-native.config.js. */
const withoutUnusedKits: ConfigPlugin = (config) =>
  withPodfile(config, (ios) => {
    const names = unusedPackages(extra, 'ios').map((name) => `'${name}'`);
    ios.modResults.contents = ios.modResults.contents.replace(
      'use_expo_modules!',
      `use_expo_modules!(exclude: [${names.join(', ')}])`,
    );
    return ios;
  });

/** Android 10 alone lets an app write into the Download folder only if it asks for the ways of Android 9. */
const withDownloadFolder: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    application.$['android:requestLegacyExternalStorage'] = 'true';
    return android;
  });

/** Android draws only the outline of a message's icon: the white mark, which the start picture already has. */
const withMessageIcon: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults),
      'com.google.firebase.messaging.default_notification_icon',
      '@drawable/splashscreen_logo',
      'resource',
    );
    return android;
  });

const cameraPermission = 'Quillmere uses the camera to scan the QR codes of cage cards and to take photos.';
// Nothing here records or counts steps, but Apple wants a text from every app whose libraries could.
const microphonePermission = 'Quillmere takes photos without sound and does not use the microphone.';
const motionPermission = 'Quillmere notices when the phone is shaken and does not follow your movements.';
const photosPermission = 'Quillmere shows your photos so that you can add them to your records.';

const plugins: ExpoConfig['plugins'] = [
  [
    'expo-build-properties',
    {
      ios: {
        // Built with Xcode 27, an app without scenes ends at its launch.
        enableSceneSupport: true,
        // Firebase's iOS libraries can only be linked as static frameworks, against React Native's sources.
        ...(firebase && {
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBMessaging'],
          buildReactNativeFromSource: true,
        }),
      },
    },
  ],
  ['expo-splash-screen', { image: './src/images/app/splash.png', imageWidth: 200, backgroundColor: green }],
  ['expo-camera', { cameraPermission, microphonePermission, recordAudioAndroid: false }],
  ['expo-image-picker', { cameraPermission, photosPermission, microphonePermission }],
  ['expo-sensors', { motionPermission }],
  ['expo-secure-store', { faceIDPermission: false }],
  'expo-apple-authentication',
  'expo-updates',
];
if (firebase) {
  plugins.push('@react-native-firebase/app', '@react-native-firebase/messaging', [
    '@react-native-firebase/analytics',
    { ios: { withoutAdIdSupport: true } },
  ]);
}
if (extra.facebookAppId) {
  plugins.push([
    'react-native-fbsdk-next',
    { appID: facebook.appId, clientToken: facebook.clientToken, displayName: 'Quillmere' },
  ]);
  plugins.push([
    'expo-tracking-transparency',
    { userTrackingPermission: 'Facebook lets you sign in with your account only if you allow this.' },
  ]);
}
if (googleIosClientId) {
  const iosUrlScheme = googleIosClientId.split('.').reverse().join('.');
  plugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme }]);
}
// Sends the source maps of a release build; the access token comes from the environment of that build.
if (sentry.organization && sentry.project) plugins.push(['@sentry/react-native', sentry]);

const config: ExpoConfig = {
  name: 'Quillmere',
  slug: 'quillmere',
  version: setting('VERSION') ?? '1.0.0',
  scheme: 'quillmere',
  platforms: ['ios', 'android', 'web'],
  icon: './src/images/app/icon.png',
  primaryColor: green,
  orientation: 'default',
  userInterfaceStyle: 'light',
  runtimeVersion: { policy: 'appVersion' },
  // Packages are looked for by the app itself. Without a certificate to check them against there are none.
  updates:
    updates.url && updates.certificate
      ? {
          url: updates.url,
          checkAutomatically: 'NEVER',
          codeSigningCertificate: updates.certificate,
          codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
        }
      : { enabled: false },
  ios: {
    bundleIdentifier: 'com.quillmere.app',
    buildNumber,
    supportsTablet: true,
    // A tablet that splits its screen ignores an app's orientation lock.
    requireFullScreen: true,
    usesAppleSignIn: true,
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      // The system offers to save a picture that is handed on, and ends an app that doesn't say why.
      NSPhotoLibraryAddUsageDescription: 'Quillmere saves the pictures of your records when you ask for it.',
      ...(firebase && { UIBackgroundModes: ['remote-notification'] }),
    },
    ...(firebase && {
      googleServicesFile: googleServices.ios,
      entitlements: { 'aps-environment': 'development' },
    }),
  },
  android: {
    package: 'com.quillmere.app',
    versionCode: Number(buildNumber),
    adaptiveIcon: {
      foregroundImage: './src/images/app/icon-foreground.png',
      monochromeImage: './src/images/app/icon-foreground.png',
      backgroundColor: green,
    },
    ...(firebase && { googleServicesFile: googleServices.android }),
    blockedPermissions: [
      // Of the sensors, only the accelerometer is read.
      'android.permission.ACTIVITY_RECOGNITION',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/images/app/favicon.png', themeColor: green },
  // Expo takes src/app for the folder of its router, which isn't installed, and says so unless it is told.
  extra: { ...extra, router: { root: 'src/app' } },
  plugins,
};

export default withStorageSize(
  withoutUnusedKits(withDownloadFolder(firebase ? withMessageIcon(config) : config)),
  100,
);
