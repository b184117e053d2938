import { reducerOf, type Reducer } from '#/state/Action';
import { ActionTypes, type ActionName } from '#/state/ActionTypes';

type Row = { id: number | string };
type Progress = { isLoading: boolean; isSaving: boolean; error: unknown };
export type CrudState<Key extends string, Item extends Row> = Record<Key, Item[]> & Progress;

type Types = { fetch: ActionName; add: ActionName; update: ActionName; remove: ActionName };

/** The reducer of a list whose rows are fetched, added, changed by id and deleted by id. */
export function crudSlice<Key extends string, Item extends Row>(
  listKey: Key,
  { fetch, add, update, remove }: Types,
): Reducer<CrudState<Key, Item>> {
  type State = CrudState<Key, Item>;
  const initial = { [listKey]: [], isLoading: false, isSaving: false, error: '' } as unknown as State;
  const typed = (members: Partial<Progress> & { [key: string]: unknown }) => members as Partial<State>;
  const outcome = (type: ActionName, end: 'SUCCESS' | 'FAIL') => ActionTypes[`${type}_${end}` as ActionName];

  const saving = Object.fromEntries(
    [add, update, remove].flatMap((type) => [
      [ActionTypes[type], () => typed({ isSaving: true })],
      [outcome(type, 'FAIL'), (_state: State, error: unknown) => typed({ isSaving: false, error })],
    ]),
  );
  return reducerOf<State>(initial, {
    ...saving,
    [ActionTypes[fetch]]: () => typed({ isLoading: true }),
    [outcome(fetch, 'FAIL')]: (_state, error: unknown) => typed({ isLoading: false, error }),
    [outcome(fetch, 'SUCCESS')]: (_state, rows: Item[]) => typed({ isLoading: false, [listKey]: rows }),
    [outcome(add, 'SUCCESS')]: (state, row: Item) => typed({ isSaving: false, [listKey]: [...state[listKey], row] }),
    [outcome(update, 'SUCCESS')]: (state, row: Item) =>
      typed({ isSaving: false, [listKey]: state[listKey].map((old) => (old.id === row.id ? row : old)) }),
    [outcome(remove, 'SUCCESS')]: (state, id: Item['id']) =>
      typed({ isSaving: false, [listKey]: state[listKey].filter((row) => row.id !== id) }),
  });
}
