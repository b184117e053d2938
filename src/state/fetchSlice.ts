import { reducerOf, type Action } from '#/state/Action';
import { ActionTypes, type ActionName } from '#/state/ActionTypes';

type Loading = { isLoading: boolean; error: unknown };

/** The reducer of a list that is only fetched: `types` names its request; success and failure end in _SUCCESS and _FAIL. */
export function fetchSlice<Key extends string, Row>(listKey: Key, types: ActionName) {
  type State = Record<Key, Row[]> & Loading;
  const initial = { [listKey]: [], isLoading: false, error: '' } as unknown as State;
  return reducerOf<State>(initial, {
    [ActionTypes[types]]: () => ({ isLoading: true }) as Partial<State>,
    [ActionTypes[`${types}_SUCCESS` as ActionName]]: (_state, rows: Row[]) =>
      ({ [listKey]: rows, isLoading: false }) as Partial<State>,
    [ActionTypes[`${types}_FAIL` as ActionName]]: (_state, error: unknown) =>
      ({ error, isLoading: false }) as Partial<State>,
  }) as (state: State | undefined, action: Action) => State;
}
