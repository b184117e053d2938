import type { SystemDialog } from './Phone';

type Listener = (...answer: unknown[]) => void;
type AndroidAlert = Record<'title' | 'message', string> &
  Partial<Record<'buttonPositive' | 'buttonNegative' | 'buttonNeutral', string>> & { cancelable: boolean };
type IosAlert = { title: string; message?: string; buttons: Record<string, string>[] };

function network() {
  const { isOnline } = globalThis.phone;
  // iOS doesn't say whether the network leads to the internet: the app finds out itself.
  const answer = process.env.EXPO_OS === 'android' && { isInternetReachable: isOnline };
  return { type: isOnline ? 'wifi' : 'none', isConnected: isOnline, details: null, ...answer };
}

/** Native modules whose answers matter. All others are those of Jest's preset. */
export const nativeModules: Record<string, object> = {
  DeviceInfo: {
    getConstants() {
      const size = globalThis.phone.isTablet ? { width: 1024, height: 768 } : { width: 390, height: 844 };
      const window = { ...size, scale: 2, fontScale: 1 };
      return { Dimensions: { window, screen: window } };
    },
  },

  DialogManagerAndroid: {
    getConstants: () => ({
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3,
    }),
    showAlert({ title, message, cancelable, ...texts }: AndroidAlert, _: Listener, onAction: Listener) {
      const keys = { buttonNeutral: -3, buttonNegative: -2, buttonPositive: -1 };
      const buttons = Object.entries(keys).flatMap(([name, key]) => {
        const text = texts[name as keyof typeof keys];
        return text ? [{ text, onPress: () => onAction('buttonClicked', key) }] : [];
      });
      const onReplaced = () => onAction('dismissed');
      const onBack = cancelable ? onReplaced : undefined;
      globalThis.phone.ask({ text: `${title} ${message}`, buttons, onBack, onReplaced });
    },
  },

  AlertManager: {
    alertWithArgs({ title, message = '', buttons }: IosAlert, onPress: Listener) {
      const shown: SystemDialog['buttons'] = buttons.flatMap((button) =>
        Object.entries(button).map(([id, text]) => ({ text, onPress: () => onPress(Number(id), '') })),
      );
      globalThis.phone.ask({ text: `${title} ${message}`, buttons: shown });
    },
  },

  ToastAndroid: {
    getConstants: () => ({ SHORT: 2000, LONG: 3500, TOP: 0, BOTTOM: 0, CENTER: 0 }),
    show: (text: string, duration: number) => void globalThis.phone.notices.set(text, Date.now() + duration),
  },

  RNCNetInfo: {
    configure() {},
    getCurrentState: async () => network(),
    addListener(event: string) {
      const { DeviceEventEmitter } = require('react-native') as typeof import('react-native');
      globalThis.phone.networkListeners.add(() => void DeviceEventEmitter.emit(event, network()));
    },
    removeListeners() {},
  },

  Networking: {
    clearCookies(onDone: Listener) {
      const { cookies } = globalThis.phone;
      onDone(cookies.size > 0);
      cookies.clear();
    },
    addListener() {},
    removeListeners() {},
  },
};
