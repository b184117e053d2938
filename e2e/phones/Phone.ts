import vm from 'node:vm';

import { expoGlobal } from './expoGlobal';
import type { System } from './linkedModules';
import { expoAnswers, nativeAnswers } from './nativeAnswers';
import { nativeModules } from './nativeModules';
import { Network } from './Network';
import { Screen } from './Screen';
import { timers } from './timers';

type PhoneOptions = {
  system: System;
  /** The address of the development server. */
  server: string;
  /** What app.config.ts hands to the app. */
  config: object;
  isLinked: (module: string) => boolean;
};

/** What the libraries look for and do without. */
const optionalModules =
  /^(EXDevLauncher|DevSettings|DevMenu|PlatformLocalStorage|RNC_AsyncSQLiteDBStorage|ExpoGo|ExpoObserve|ExpoAppMetrics|ExpoModulesCoreJSLogger|NativeModulesProxy|NativeUnimoduleProxy|RNEdgeToEdge|RNVectorIcons\w+)$/;

/** What must be made by the script's own engine, and what phones lack of the language. */
const firstScript = `
  Error.stackTraceLimit = 30;
  globalThis.global = globalThis.window = globalThis.self = globalThis;
  // Animations have a thread of their own, which isn't here: what goes there comes to nothing.
  globalThis.__workletsModuleProxy = new Proxy({}, { get: () => () => [] });
  globalThis.__reanimatedModuleProxy = globalThis.__workletsModuleProxy;
  for (const [owner, name] of [[Array.prototype, 'toSorted'], [Array, 'fromAsync'], [Object, 'groupBy'], [Map, 'groupBy']])
    delete owner[name];
`;

type Callable = Record<string, () => Record<string, (...args: unknown[]) => void>>;

/** Runs the app's release script as a phone does, with stand-ins for all that the native side gives to it. */
export class Phone {
  readonly faults: string[] = [];
  readonly screen = new Screen((fault) => this.faults.push(fault));
  private readonly callable: Callable = {};
  private readonly context = vm.createContext();
  /** Libraries tell data from other things by its class, and each engine has classes of its own. */
  private readonly copy: <T>(data: T) => T;

  constructor({ system, server, config, isLinked }: PhoneOptions) {
    const network = new Network(server, (event, data) =>
      this.call('RCTDeviceEventEmitter', 'emit', event, this.copy(data)),
    );
    const parse = vm.runInContext('JSON.parse', this.context) as (text: string) => never;
    this.copy = (data) => parse(JSON.stringify(data));
    const isThere = (name: string) => {
      if (optionalModules.test(name)) return false;
      if (!isLinked(name)) this.fail(`The native module ${name} isn't linked`);
      return isLinked(name);
    };
    Object.assign(this.context, {
      ...timers,
      ...this.runtime(),
      nativeModuleProxy: nativeModules(nativeAnswers(system, network), isThere, this.copy),
      expo: expoGlobal(expoAnswers(system, config), isThere),
      nativeFabricUIManager: this.screen.manager,
      // Animations do without their thread in tests.
      process: { env: { JEST_WORKER_ID: '1' } },
      TextEncoder,
    });
    vm.runInContext(firstScript, this.context);
  }

  /** Notes what went wrong, once. */
  fail(fault: string): void {
    if (!this.faults.includes(fault)) this.faults.push(fault);
  }

  start(script: string): void {
    vm.runInContext(script, this.context, { filename: 'app.js' });
    this.call('AppRegistry', 'runApplication', 'main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  private call(module: string, method: string, ...args: unknown[]): void {
    this.callable[module]?.()[method]?.(...args);
  }

  private runtime() {
    return {
      RN$Bridgeless: true,
      RN$useAlwaysAvailableJSErrorHandling: true,
      RN$enableMicrotasksInReact: true,
      RN$isRuntimeReady: () => true,
      RN$inExceptionHandler: () => false,
      RN$hasHandledFatalException: () => false,
      RN$notifyOfFatalException: () => {},
      RN$handleException: (error: Error) => {
        this.fail(String(error.stack ?? error));
        return true;
      },
      RN$registerCallableModule: (name: string, module: Callable[string]) =>
        void (this.callable[name] = module),
      HermesInternal: { hasPromise: () => true },
      nativeLoggingHook: (text: string, level: number) => {
        if (level >= 3) this.fail(text);
      },
      __nativeComponentRegistry__hasComponent: () => true,
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    };
  }
}
