import { useState } from 'react';

/**
 * State that each new `props` object sets again: when the owner renders, the owner's value wins, even an unchanged
 * one. Give it the component's whole props, which React keeps as the same object while only the component itself
 * renders. So the component can't be wrapped in `memo`. `read` also gets the current value, for a prop that counts
 * only when it is passed.
 */
export function useDerivedState<Props extends object, Value>(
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
