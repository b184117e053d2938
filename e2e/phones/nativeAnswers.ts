/*
 * Builds tables that answer for native modules, keyed by module name, so that the app's script can
 * run without native code. One table serves React Native and its packages, the other serves Expo.
 * The system chooses the shape of the answers where Android and iOS differ, and requests, cookies
 * and blob reads go on to the given network. State such as stored entries, secrets, request
 * numbers and running animations lives in closures, so each call of a builder starts empty.
 */
import type { System } from './linkedModules';
import type { Network, Sent } from './Network';

/**
 * Parameters typed as never let functions with quite different parameter lists share this type,
 * which the two forms of sendRequest need.
 */
type Method = (...args: never[]) => unknown;
/** What the app reads and calls of each native module. Methods that aren't named do nothing. */
export type Answers = Record<string, Record<string, unknown>>;

/**
 * The same screen in two units: 360 x 3 = 1080 and 780 x 3 = 2340, and a scale of 3 is 480 dpi on
 * Android's base of 160. Android is given the pixels and iOS the points, so change both objects
 * together.
 */
const window = { width: 360, height: 780, scale: 3, fontScale: 1 };
const pixels = { width: 1080, height: 2340, scale: 3, fontScale: 1, densityDpi: 480 };
const version = { major: 0, minor: 86, patch: 3 };

/** Moves nothing, and ends in time. */
function animations() {
  // Holds the callback of each animation that hasn't ended, by the id the app chose.
  const running = new Map<number, (result: object) => void>();
  // Both the timer and stopAnimation end an animation here. Whichever comes second finds no entry,
  // so a stopped animation isn't reported again as finished when its timer runs out.
  const end = (id: number, finished: boolean) => {
    running.get(id)?.({ finished });
    running.delete(id);
  };
  return {
    startAnimatingNode: (
      id: number,
      _node: number,
      { frames, iterations = 1 }: { frames?: number[]; iterations?: number },
      tell: (result: object) => void,
    ) => {
      // A negative count means an endless loop. It is never registered, so no end is told for it,
      // not even by stopAnimation.
      if (iterations < 0) return;
      running.set(id, tell);
      // Counts 16 ms a frame: 60 frames end after 960 ms. An animation that brings no frames is
      // given 6, so it ends after 96 ms.
      setTimeout(() => end(id, true), (frames?.length ?? 6) * 16);
    },
    stopAnimation: (id: number) => end(id, false),
    // Nodes have no state here, so each one reads as 0 wherever its animation stands.
    getValue: (_node: number, tell: (value: number) => void) => tell(0),
  };
}

function storage() {
  const entries = new Map<string, string>();
  // Callbacks take the error first, and it is null in each call, since a map in memory has no
  // failure to tell of.
  type Tell<T> = (error: null, value?: T) => void;
  return {
    // Answers one pair per key in the order asked for. A key without an entry gets null, while a
    // stored empty string stays an empty string, because ?? replaces only null and undefined.
    multiGet: (keys: string[], tell: Tell<[string, string | null][]>) =>
      tell(
        null,
        keys.map((key) => [key, entries.get(key) ?? null]),
      ),
    multiSet: (pairs: [string, string][], tell: Tell<void>) => {
      for (const [key, text] of pairs) entries.set(key, text);
      tell(null);
    },
    multiRemove: (keys: string[], tell: Tell<void>) => {
      for (const key of keys) entries.delete(key);
      tell(null);
    },
    getAllKeys: (tell: Tell<string[]>) => tell(null, [...entries.keys()]),
    clear: (tell: Tell<void>) => {
      entries.clear();
      tell(null);
    },
  };
}

/** The modules of React Native and its packages. */
export function nativeAnswers(system: System, network: Network): Answers {
  // Only the iOS form of sendRequest counts here. On Android the app brings the id itself.
  let requests = 0;
  // The two systems call the same method differently. Android passes positional arguments with
  // headers as pairs, which are gathered into the one object that the network takes. iOS passes
  // such an object already, and wants to be told the id.
  const sendRequest: Record<System, Method> = {
    android: (
      method: string,
      url: string,
      id: number,
      headers: [string, string][],
      data: Sent['data'],
      responseType: string,
      _parts: boolean,
      _timeOut: number,
      withCredentials: boolean,
    ) =>
      network.send(id, {
        method,
        url,
        headers: Object.fromEntries(headers),
        data,
        responseType,
        withCredentials,
      }),
    ios: (sent: Sent, tell: (id: number) => void) => {
      requests += 1;
      // The id is told before the request is sent, so the app knows it by the time anything comes
      // back under it.
      tell(requests);
      network.send(requests, sent);
    },
  };
  // One object stands under both module names below, so an animation started through one can be
  // stopped through the other.
  const animated = animations();
  return {
    PlatformConstants: {
      constants:
        system === 'android'
          ? { Version: 36, Release: '16', Model: 'Phone', reactNativeVersion: version }
          : { osVersion: '26.1', systemName: 'iOS', interfaceIdiom: 'phone', reactNativeVersion: version },
    },
    DeviceInfo: {
      constants: {
        Dimensions:
          system === 'android'
            ? { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels }
            : { window, screen: window },
      },
    },
    StatusBarManager: { constants: { HEIGHT: 24 } },
    SourceCode: { constants: { scriptURL: 'file:///app.bundle' } },
    I18nManager: { constants: { isRTL: false, doLeftAndRightSwapInRTL: true } },
    BlobModule: { constants: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null } },
    SettingsManager: { constants: { settings: {} } },
    RNCSafeAreaContext: {
      constants: {
        initialWindowMetrics: {
          insets: { top: 24, right: 0, bottom: 24, left: 0 },
          frame: { x: 0, y: 0, width: window.width, height: window.height },
        },
      },
    },
    DialogManagerAndroid: {
      constants: {
        buttonClicked: 'buttonClicked',
        dismissed: 'dismissed',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      },
    },
    Appearance: { getColorScheme: () => 'light' },
    AppState: { getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }) },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    RNCAsyncStorage: storage(),
    RNCNetInfo: {
      getCurrentState: async () => ({
        type: 'wifi',
        isConnected: true,
        // iOS leaves it to the app to find out.
        ...(system === 'android' && { isInternetReachable: true }),
        details: {},
      }),
    },
    Networking: {
      sendRequest: sendRequest[system],
      // Reports true even if there was no cookie to clear.
      clearCookies: (tell: (isDone: boolean) => void) => {
        network.clearCookies();
        tell(true);
      },
    },
    FileReaderModule: { readAsText: async (blob: { blobId: string }) => network.readText(blob) },
    WorkletsModule: { installTurboModule: () => true },
  };
}

/** The modules of Expo. */
export function expoAnswers(system: System, config: object): Answers {
  // Kept apart from the entries of RNCAsyncStorage, so clearing those leaves the secrets alone.
  const secrets = new Map<string, string>();
  return {
    ExponentConstants: {
      manifest: JSON.stringify(config),
      executionEnvironment: 'bare',
      statusBarHeight: 24,
    },
    ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
    ExpoDevice: { osVersion: system === 'android' ? '16' : '26.1', deviceType: 1, modelName: 'Phone' },
    ExpoUpdates: { isEnabled: false, isEmbeddedLaunch: true, manifestString: undefined, initialContext: {} },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
    ExpoAsset: { downloadAsync: async (address: string) => `file:///${address}` },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      // The value comes before the key here, the reverse of what a map's set takes.
      setValueWithKeyAsync: async (text: string, key: string) => void secrets.set(key, text),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
  };
}
