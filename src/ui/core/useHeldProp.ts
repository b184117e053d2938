import { useState } from 'react';

/**
 * A value that the component may change for itself until its owner draws it again: then the owner's wins,
 * also when the owner still passes the old one. Give it the component's whole props, which React keeps as
 * they are while only the component itself redraws; so the component can't be wrapped in `memo`.
 * `read` gets what is held so far, for a property that counts only when it is passed.
 */
export function useHeldProp<Props extends object, Value>(
  props: Props,
  read: (props: Props, held: Value | undefined) => Value,
): [held: Value, setHeld: (value: Value) => void] {
  const [state, setState] = useState(() => ({ seen: props, held: read(props, undefined) }));
  let { held } = state;
  if (state.seen !== props) {
    held = read(props, held);
    setState({ seen: props, held });
  }
  return [held, (value) => setState({ seen: props, held: value })];
}
