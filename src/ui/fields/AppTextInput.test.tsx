/*
 * Checks that the text field behaves alike in all its looks, and that the text follows the right
 * source. The first tests draw it with fixed props and look at what it hands on. The last one
 * wraps it in a small form with state, because it depends on the owner's text and the field's
 * focus changing in turn.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { AppTextInput } from './AppTextInput';

/**
 * The props that select each look. `multiline` alone gives the box of lines; `isNewMultiline` is
 * what keeps "lines" out of it.
 */
const looks = {
  plain: {},
  newer: { isNew: true },
  lines: { multiline: true, isNewMultiline: true },
  box: { bordeView: true },
  money: { bordeView: true, isCurrency: '$' },
  'box of lines': { multiline: true },
};

test.each(Object.entries(looks))('the %s look is a named field that hands on what it is given', (_, look) => {
  const onChangeText = jest.fn();
  const onBlur = jest.fn();
  render(
    <AppTextInput
      {...look}
      secureTextEntry
      label="Password"
      value="se"
      onBlur={onBlur}
      onChangeText={onChangeText}
    />,
  );
  const field = screen.getByLabelText('Password');
  expect(field.props).toMatchObject({ value: 'se', secureTextEntry: true });
  fireEvent.changeText(field, 'sec');
  fireEvent(field, 'blur');
  expect(onChangeText).toHaveBeenCalledWith('sec');
  expect(onBlur).toHaveBeenCalledTimes(1);

  // `disabled` has to reach the input as `editable: false` in each look, whichever component draws
  // it.
  screen.rerender(<AppTextInput {...look} disabled label="Password" value="se" />);
  expect(screen.getByLabelText('Password').props.editable).toBe(false);
});

test('an error shows below a field, not below a box', () => {
  const error = 'The name field is required.';
  render(<AppTextInput error={error} label="Name" value="" />);
  expect(screen.getByText(error)).toBeTruthy();
  screen.rerender(<AppTextInput bordeView error={error} label="Name" value="" />);
  expect(screen.queryByText(error)).toBeNull();
});

// Figures pass as typed, separators included; only the e-mail keyboard has its text trimmed.
test.each([
  ['numeric', '1,250.00', '1,250.00'],
  ['number-pad', '2.7', '2.7'],
  ['email-address', 'ann@barn.example ', 'ann@barn.example'],
] as const)('what is typed into a %s field: %j', (keyboardType, typed, taken) => {
  const onChangeText = jest.fn();
  render(<AppTextInput keyboardType={keyboardType} label="Value" value="" onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByLabelText('Value'), typed);
  expect(onChangeText).toHaveBeenCalledWith(taken);
});

test('what arrives while the user is in a field neither mixes with their text nor gets lost', () => {
  let arrive = (_text: string) => {};
  function Form() {
    // `from` is the text that arrived last, `to` the one in the field. They are equal until the
    // user edits, and only then does an arriving text replace `to`.
    const [{ from, to }, setText] = useState({ from: '', to: '' });
    arrive = (text) => setText((now) => ({ from: text, to: now.to === now.from ? text : now.to }));
    return (
      <AppTextInput
        isUntouched={from === to}
        label="ID"
        value={to}
        onChangeText={(text) => setText((now) => ({ ...now, to: text }))}
      />
    );
  }
  render(<Form />);
  const field = () => screen.getByLabelText('ID');
  // Both before the next drawing.
  act(() => {
    arrive('26');
    field().props.onFocus({});
  });
  // The owner already holds '26', but the field keeps the '' it had when the user entered it.
  // Leaving brings the new text in.
  expect(field().props.value).toBe('');
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe('26');

  fireEvent(field(), 'focus');
  act(() => arrive('27'));
  expect(field().props.value).toBe('26');
  // On the way the typed '27' equals the text that has arrived, which makes the field count as
  // untouched again. It must still show each typed text, the empty one too.
  for (const text of ['2', '27', '', 'Barn-1']) {
    fireEvent.changeText(field(), text);
    expect(field().props.value).toBe(text);
  }
  // `to` is 'Barn-1' and `from` is '27', so '28' changes only `from` and the user's text survives
  // leaving the field.
  act(() => arrive('28'));
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe('Barn-1');
});
