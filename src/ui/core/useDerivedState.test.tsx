/*
 * Checks when a value that a component set for itself survives. `Switch` holds the value, and
 * `Owner` can render again without changing what it passes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StrictMode, useState } from 'react';

import { AppText } from './AppText';
import { TouchArea } from './TouchArea';
import { useDerivedState } from './useDerivedState';

type SwitchProps = { isOn?: boolean };

function Switch(props: SwitchProps) {
  // A passed `false` wins over the held value, because `??` skips only null and undefined.
  const [isOn, setOn] = useDerivedState<SwitchProps, boolean>(
    props,
    (passed, held) => passed.isOn ?? held ?? false,
  );
  return (
    <TouchArea accessibilityLabel="switch" onPress={() => setOn(!isOn)}>
      <AppText>{isOn ? 'on' : 'off'}</AppText>
    </TouchArea>
  );
}

function Owner({ isOn }: SwitchProps) {
  // The count is never read: setting it only makes `Owner` render, which gives `Switch` a new
  // props object.
  const [, redraw] = useState(0);
  return (
    <>
      <Switch isOn={isOn} />
      <TouchArea accessibilityLabel="redraw" onPress={() => redraw((times) => times + 1)} />
    </>
  );
}

const shown = () => screen.getByText(/^o/).props.children;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test.each([
  ['passes its old value again', false, 'off'],
  ['does not pass the property', undefined, 'on'],
])('after a touch, an owner that redraws and %s', (_, isOn, expected) => {
  render(
    <StrictMode>
      <Owner isOn={isOn} />
    </StrictMode>,
  );
  // Only `Switch` renders here, with the same props object, so the touch holds even against a
  // passed `false`.
  press('switch');
  expect(shown()).toBe('on');
  press('redraw');
  expect(shown()).toBe(expected);
});
