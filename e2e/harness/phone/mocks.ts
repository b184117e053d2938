// What the system of a phone does for the app, answered from `globalThis.phone`. Jest runs this before each file of walks.

import 'react-native-gesture-handler/jestSetup';

import { nativeModules } from './nativeModules';
import type { Phone } from './Phone';

// Jest's preset has modules that answer nothing.
const modules = jest.requireMock<{ default: object }>('react-native/Libraries/BatchedBridge/NativeModules');
for (const [name, value] of Object.entries(nativeModules))
  Object.defineProperty(modules.default, name, { value });

// `phone` knows all timers, so that it can end those of an app that is closed.
for (const name of ['setTimeout', 'setInterval'] as const) {
  const start = globalThis[name] as (...args: unknown[]) => NodeJS.Timeout;
  const follow = (...args: unknown[]) => {
    const timer = start(...args);
    (globalThis.phone as Phone | undefined)?.timers.add(timer);
    return timer;
  };
  Object.assign(globalThis, { [name]: follow });
}

jest.mock('expo-device', () => ({
  ...jest.requireActual<object>('expo-device'),
  osVersion: process.env.EXPO_OS === 'android' ? '15' : '18.5',
  deviceType: globalThis.phone.isTablet ? 2 : 1,
}));

jest.mock('@react-native-async-storage/async-storage', () => {
  const { phone } = globalThis;
  const storage = {
    getItem: async (key: string) => phone.read(key),
    setItem: async (key: string, text: string) => void phone.storage.set(key, text),
    removeItem: async (key: string) => void phone.storage.delete(key),
    multiGet: async (keys: string[]) => keys.map((key) => [key, phone.read(key)]),
    multiSet: async (pairs: [string, string][]) =>
      pairs.forEach(([key, text]) => phone.storage.set(key, text)),
    multiRemove: async (keys: string[]) => keys.forEach((key) => phone.storage.delete(key)),
    getAllKeys: async () => [...phone.storage.keys()],
    clear: async () => phone.storage.clear(),
  };
  return { __esModule: true, default: storage };
});

jest.mock('expo-secure-store', () => {
  const { secrets } = globalThis.phone;
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
    getItemAsync: async (key: string) => secrets.get(key) ?? null,
    setItemAsync: async (key: string, text: string) => void secrets.set(key, text),
    deleteItemAsync: async (key: string) => void secrets.delete(key),
  };
});

// The real package works with the network state of the mocked native module.
jest.unmock('@react-native-community/netinfo');

jest.mock('react-native/Libraries/AppState/AppState', () => {
  const { stateListeners } = globalThis.phone;
  const addEventListener = (_: 'change', listener: (state: string) => void) => {
    stateListeners.add(listener);
    return { remove: () => stateListeners.delete(listener) };
  };
  return { __esModule: true, default: { currentState: 'active', isAvailable: true, addEventListener } };
});

jest.mock('expo', () => ({
  ...jest.requireActual<object>('expo'),
  reloadAppAsync: () => globalThis.phone.restartApp(),
}));

jest.mock('react-native/Libraries/Linking/Linking', () => ({
  __esModule: true,
  default: {
    async openURL(address: string) {
      if (!/^[a-z][\w+.-]*:/i.test(address)) throw new Error(`Could not open URL '${address}'`);
      globalThis.phone.openedAddresses.push(address);
    },
    canOpenURL: async () => true,
    openSettings: async () => {},
    sendIntent: async () => {},
    getInitialURL: async () => null,
    addEventListener: () => ({ remove() {} }),
  },
}));

jest.mock('react-native/Libraries/Utilities/dismissKeyboard', () => ({
  __esModule: true,
  default: () => globalThis.phone.dismissKeyboard(),
}));

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: {
    open({ value, onValueChange, onDismiss }: DayQuestion) {
      globalThis.phone.ask({
        text: value.toDateString(),
        buttons: [
          { text: 'CANCEL', onPress: onDismiss },
          { text: 'OK', onPress: () => onValueChange({}, value) },
        ],
        onBack: onDismiss,
      });
    },
  },
}));
type DayQuestion = { value: Date; onValueChange: (event: object, day: Date) => void; onDismiss: () => void };

jest.mock('expo-image-picker', () => {
  const givePhoto = async () => {
    const { uri, name } = globalThis.phone.pick();
    return { canceled: false, assets: [{ uri, fileName: name, width: 900, height: 1200 }] };
  };
  return {
    requestCameraPermissionsAsync: async () => ({ granted: true }),
    requestMediaLibraryPermissionsAsync: async () => ({ granted: true }),
    launchImageLibraryAsync: givePhoto,
    launchCameraAsync: givePhoto,
  };
});

jest.mock('expo-document-picker', () => ({
  getDocumentAsync: async () => ({ canceled: false, assets: [globalThis.phone.pick()] }),
}));

jest.mock('expo-image', () => {
  const actual = jest.requireActual<typeof import('expo-image')>('expo-image');
  actual.Image.loadAsync = async (source) => ({ source, width: 900, height: 1200 }) as never;
  return actual;
});

// A changed picture is the old one with its new size.
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  ImageManipulator: {
    manipulate(picture: string | { source: string }) {
      const uri = typeof picture === 'string' ? picture : picture.source;
      const size = { width: 900, height: 1200 };
      const context = {
        crop: () => context,
        rotate: () => context,
        resize: (wanted: typeof size) => Object.assign(size, wanted) && context,
        renderAsync: async () => ({
          ...size,
          source: uri,
          release() {},
          saveAsync: async () => ({ ...size, uri, base64: 'AAAA' }),
        }),
      };
      return context;
    },
  },
}));

jest.mock('expo-sharing', () => ({
  shareAsync: async (uri: string) => void (globalThis.phone.sharedFile = uri),
}));

jest.mock('expo-camera', () => {
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  const granted = async () => ({ granted: true, canAskAgain: true });
  return {
    Camera: { getCameraPermissionsAsync: granted, requestCameraPermissionsAsync: granted },
    /** Reports the code in front of the camera again and again, as the real one does. */
    CameraView({ onBarcodeScanned }: { onBarcodeScanned: (code: { data: string }) => void }) {
      useEffect(() => {
        const { codeBeforeCamera: data } = globalThis.phone;
        const timer = setInterval(() => data && onBarcodeScanned({ data }), 100);
        return () => clearInterval(timer);
      }, [onBarcodeScanned]);
      return null;
    },
  };
});

jest.mock('expo-sensors', () => ({
  Accelerometer: { setUpdateInterval() {}, addListener: () => ({ remove() {} }) },
}));
jest.mock('react-native-pdf-renderer', () => ({ __esModule: true, default: 'PdfRenderer' }));

// Nothing has a size without the drawing side. Each list is as large as the screen, and its rows are equal.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual<object>('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 390, height: 700 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 390, height: 700 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 390, height: 60 }),
}));

// Android checks whether it may read a file before it creates or writes it. Outside of the app's own folders that fails
// for a file that doesn't exist yet: only its folder can create it. Android also rejects some characters in addresses.
jest.mock('expo-file-system', () => {
  const actual = jest.requireActual<typeof import('expo-file-system')>('expo-file-system');
  const { prototype } = actual.File;
  for (const name of ['create', 'write'] as const) {
    const work = prototype[name] as (...input: unknown[]) => void;
    const lookFirst = function (this: InstanceType<typeof actual.File>, ...input: unknown[]) {
      const isOwn = this.uri.startsWith('file:///mock/');
      if (process.env.EXPO_OS === 'android' && /[[\]|\\]/.test(this.uri))
        throw new Error(`Illegal character in path: ${this.uri}`);
      if (process.env.EXPO_OS === 'android' && !isOwn && !this.exists)
        throw new Error("Missing 'READ' permission for accessing the file.");
      return work.apply(this, input);
    };
    Object.assign(prototype, { [name]: lookFirst });
  }
  return actual;
});
