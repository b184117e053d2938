// Packages that ask for their native half as soon as they are imported.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

// Lists draw themselves once more, after the test has looked at them, to say how long they took.
jest.mock('@shopify/flash-list/dist/recyclerview/hooks/useOnLoad', () => ({ useOnListLoad: () => ({}) }));

// Whatever moves arrives at once: no test waits for a sheet to slide away.
require('react-native/Libraries/Utilities/Platform').default.constants.isDisableAnimations = true;

// No test has keys of outside services, and each would say so.
jest.mock('#/platform/serviceOff', () => ({ serviceOff: () => {} }));
