export type Action = { type: string; payload?: unknown };

/** The store's dispatch, as far as creators of several actions use it. */
export type Dispatch = (action: Action) => unknown;

export type Reducer<State> = (state: State | undefined, action: Action) => State;

/** Members to replace for each action type; any other type leaves the state as it is. */
export function reducerOf<State extends object>(
  initial: State,
  changes: Record<string, (state: State, payload: never) => Partial<State>>,
): Reducer<State> {
  return (state = initial, action) => {
    const change = Object.hasOwn(changes, action.type) ? changes[action.type] : undefined;
    return change ? { ...state, ...change(state, action.payload as never) } : state;
  };
}
