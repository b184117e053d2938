import { stagesOf, type RequestName } from './stagesOf';

/**
 * What a request changes in a slice: the flag while it runs, then what `take` makes of its payload, or the error.
 * With a name in place of `take`, that member becomes the payload.
 */
export function requestChanges<State, Payload>(
  name: RequestName,
  flag: 'isLoading' | 'isSaving',
  take: string | ((state: State, payload: Payload) => object),
) {
  const { begun, answered, failed } = stagesOf(name);
  return {
    [begun]: () => ({ [flag]: true }),
    [answered]: (state: State, payload: Payload) => ({
      ...(typeof take === 'string' ? { [take]: payload } : take(state, payload)),
      [flag]: false,
    }),
    [failed]: (_state: State, error: unknown) => ({ error, [flag]: false }),
  };
}
