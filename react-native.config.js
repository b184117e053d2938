const { getConfig } = require('expo/config');

// Read the way the native builds read app.config.ts, so that both see the same settings.
require('@expo/env').load(__dirname, { silent: true });
const { extra } = getConfig(__dirname, { skipSDKVersionRequirement: true }).exp;

const out = { platforms: { android: null, ios: null } };

/** The native code of an outside service that isn't set up stays out of the app. */
module.exports = {
  dependencies: {
    ...(!extra.firebase && {
      '@react-native-firebase/app': out,
      '@react-native-firebase/messaging': out,
      '@react-native-firebase/analytics': out,
    }),
    ...(!extra.facebookAppId && { 'react-native-fbsdk-next': out }),
    ...(!extra.googleWebClientId &&
      !extra.googleIosClientId && { '@react-native-google-signin/google-signin': out }),
  },
};
