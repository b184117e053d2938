import type { Answers } from './nativeAnswers';

/**
 * The door to the modules of React Native. `isThere` learns each name that the app asks for; `copy` makes data the
 * script's own.
 */
export function nativeModules(
  answers: Answers,
  isThere: (name: string) => boolean,
  copy: <T>(data: T) => T,
): object {
  const modules = new Map<string, object>();

  /** Answers what it is told to, and does nothing else. */
  function moduleOf({ constants = {}, ...methods }: Record<string, unknown>): object {
    const own = copy(constants);
    return new Proxy(methods, {
      get(_target, name) {
        if (typeof name !== 'string' || name === 'then') return undefined;
        return (methods[name] ??= name === 'getConstants' ? () => own : () => {});
      },
    });
  }

  return new Proxy(
    {},
    {
      get(_target, name) {
        if (typeof name !== 'string' || name === '__esModule' || name === '$$typeof') return undefined;
        if (!isThere(name)) return null;
        const module = modules.get(name) ?? moduleOf(answers[name] ?? {});
        modules.set(name, module);
        return module;
      },
    },
  );
}
