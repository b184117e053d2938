/**
 * The kits of outside services whose key isn't set: no build may link them, since some start by themselves and end
 * an app that has no key for them. `settings` is the `extra` of app.config.ts.
 * @param {Record<string, unknown>} settings
 * @param {'android' | 'ios'} platform
 * @returns {string[]}
 */
module.exports = function unusedPackages(settings, platform) {
  const googleClientId = platform === 'android' ? settings.googleWebClientId : settings.googleIosClientId;
  return [
    ...(settings.firebase
      ? []
      : [
          '@react-native-firebase/app',
          '@react-native-firebase/messaging',
          '@react-native-firebase/analytics',
        ]),
    ...(settings.facebookAppId ? [] : ['react-native-fbsdk-next', 'expo-tracking-transparency']),
    ...(googleClientId ? [] : ['@react-native-google-signin/google-signin']),
    ...(settings.sentryDsn ? [] : ['@sentry/react-native']),
    ...(settings.mixpanelToken ? [] : ['mixpanel-react-native']),
  ];
};
