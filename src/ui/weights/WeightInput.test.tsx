import { fireEvent, render, screen } from '@testing-library/react-native';

import { useWeightEntry } from './useWeightEntry';
import { WeightInput } from './WeightInput';

type Rules = Parameters<typeof useWeightEntry>[0];

function Entry(rules: Rules) {
  return <WeightInput {...useWeightEntry(rules).input} />;
}

const pounds = () => screen.getByLabelText('Pounds (lbs)');
const ounces = () => screen.getByLabelText('Ounces (oz)');

test('shows stored numbers, reports trimmed texts and tells only when the pounds are left', () => {
  const onChangeText = jest.fn();
  const onBlur = jest.fn();
  render(<WeightInput lbsValue={5} ozValue={null} onBlur={onBlur} onChangeText={onChangeText} />);
  expect(pounds().props.value).toBe('5');
  fireEvent.changeText(ounces(), ' 7 ');
  expect(onChangeText).toHaveBeenCalledWith('7', 'oz');
  fireEvent(ounces(), 'blur');
  expect(onBlur).not.toHaveBeenCalled();
  fireEvent(pounds(), 'blur');
  expect(onBlur).toHaveBeenCalledTimes(1);
});

test.each([
  ['counts decimal pounds until they are left', {}, ['2.5', '3'], 43],
  ['counts the decimals as ounces at once', { splitsWhileTyping: true }, ['2.5', '8'], 40],
])('an entry that %s', (_, rules: Rules, typed, total) => {
  const onChange = jest.fn();
  render(<Entry {...rules} start={{ pounds: '', ounces: '3' }} onChange={onChange} />);
  fireEvent.changeText(pounds(), '2.5');
  expect([pounds().props.value, ounces().props.value]).toEqual(typed);
  expect(onChange).toHaveBeenLastCalledWith(total, expect.anything());

  fireEvent(pounds(), 'blur');
  expect([pounds().props.value, ounces().props.value]).toEqual(['2', '8']);
  expect(onChange).toHaveBeenLastCalledWith(40, { pounds: '2', ounces: '8' });
});
