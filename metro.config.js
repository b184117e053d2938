const path = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { liveServer } = require('./scripts/liveServer');

const config = getDefaultConfig(__dirname);

// Phones use React Native's own HTTP client: in Expo's, an answer that a weak network cuts off counts as complete.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

// The settings of app.config.ts are written into the scripts: other settings, other scripts.
const { exp } = getConfig(__dirname, { skipSDKVersionRequirement: true });
config.cacheVersion = JSON.stringify([exp.extra, process.env.EXPO_PUBLIC_USE_RN_FETCH]);

// The reader of QR codes in browsers.
config.resolver.assetExts.push('wasm');

// What packages take along, and nothing of ours needs in the browser: who asks, and for what.
const unusedInBrowsers = [
  [/react-native-gesture-handler/, /^react-native-reanimated$|\/web_hammer\//],
  [/react-native-gesture-handler\/lib\/module\/index\.js$/, /\/components\/(?!GestureHandlerRootView$)/],
  // No screen has an address of its own, and the stacks are made from our own tables.
  [
    /@react-navigation\/core/,
    /\/(StaticNavigation|getActionFromState|getPathFromState|getStateFromPath|validatePathConfig)\.js$/,
  ],
];

// What stands in for a package in the browser.
const standIns = {
  // The camera's reader is the one that we prepare, without what it would add to browsers.
  'barcode-detector': 'barcode-detector/ponyfill',
  // All that our navigators use comes from the core; the rest of the package is about addresses.
  '@react-navigation/native': '@react-navigation/core',
};

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  const isUnused = unusedInBrowsers.some(
    ([origin, wanted]) => origin.test(context.originModulePath) && wanted.test(name),
  );
  if (isUnused) return { type: 'empty' };
  // Some of its files would ask for a second copy in another module format.
  const isESMImport = context.isESMImport || name.startsWith('@sentry/');
  return context.resolveRequest({ ...context, isESMImport }, standIns[name] ?? name, platform);
};

// A module runs when its first export is used, not when a file that mentions it is loaded: the start needs few.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.transformer.asyncRequireModulePath = path.join(__dirname, 'src/platform/importLater.js');

// `npm start` serves the development server from the app's own address, so that the browser keeps its cookie.
config.server.enhanceMiddleware = (serveApp) => {
  const serveRabbitry = liveServer();
  return (request, response, next) =>
    (request.url.startsWith('/server/') ? serveRabbitry : serveApp)(request, response, next);
};

module.exports = config;
