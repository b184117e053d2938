/*
 * Builds the object through which the app reaches Expo's modules. A property that is asked for
 * comes from the prepared answers, or else from a stub that is made on first use and then kept.
 */
import type { Answers } from './nativeAnswers';

type Listener = (...data: unknown[]) => void;

class EventEmitter {
  private listeners = new Map<string, Set<Listener>>();

  addListener(name: string, listener: Listener) {
    // In a set, a listener that is added twice is still called once.
    const listeners = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, listeners.add(listener));
    return { remove: () => listeners.delete(listener) };
  }

  emit(name: string, ...data: unknown[]) {
    for (const listener of this.listeners.get(name) ?? []) listener(...data);
  }

  removeListener() {}
  removeAllListeners() {}
  listenerCount() {
    return 0;
  }
}

class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}
class NativeModule extends SharedObject {}

/** Whatever a module isn't asked by name: classes are empty, and calls do nothing. */
function stub(name: string): unknown {
  // A capital letter yields a class that can be extended or constructed, and a name ending in
  // `Async` yields a function whose promise resolves to undefined.
  if (/^[A-Z]/.test(name)) return class extends SharedRef {};
  return name.endsWith('Async') ? async () => {} : () => {};
}

function moduleOf(answers: Record<string, unknown>): object {
  return new Proxy(new NativeModule(), {
    has: () => true,
    get(target, name) {
      // `then` must not become a stub: `await` would take the module for a promise and never
      // finish.
      if (typeof name !== 'string' || name === 'then' || name in target) return Reflect.get(target, name);
      if (!(name in answers)) answers[name] = stub(name);
      return answers[name];
    },
  });
}

/** The door to the modules of Expo; `isThere` learns each name that the app asks for. */
export function expoGlobal(answers: Answers, isThere: (name: string) => boolean) {
  const modules = new Map<string, object>();
  return {
    EventEmitter,
    SharedObject,
    SharedRef,
    NativeModule,
    modules: new Proxy(
      {},
      {
        get(_target, name) {
          if (typeof name !== 'string' || !isThere(name)) return undefined;
          // One module for each name, so that listeners added through one lookup are there at the
          // next.
          const module = modules.get(name) ?? moduleOf(answers[name] ?? {});
          modules.set(name, module);
          return module;
        },
      },
    ),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    uuidv4: () => crypto.randomUUID(),
    reloadAppAsync: async () => {},
  };
}
