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

// The gesture library takes this one along where it finds it. No animation of ours in the browser needs it, and it
// would be a third of the script.
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && name === 'react-native-reanimated'
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// A module runs when its first export is used, not when a file that mentions it is loaded: the start needs few.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// `npm start` serves the development server from the app's own address, so that the browser keeps its cookie.
config.server.enhanceMiddleware = (serveApp) => {
  const serveRabbitry = liveServer();
  return (request, response, next) =>
    (request.url.startsWith('/server/') ? serveRabbitry : serveApp)(request, response, next);
};

module.exports = config;
