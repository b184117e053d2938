import { fireEvent, render, screen } from '@testing-library/react-native';

import { WeightEntryField } from './WeightEntryField';

type Key = [field: 'Pounds (lbs)' | 'Ounces (oz)', text: string];

test.each<[string, Key[], number, [string, string]]>([
  ['whole ounces', [['Ounces (oz)', '7']], 39, ['2', '7']],
  // Typed letter by letter, and not turned into ounces before the last one.
  [
    'decimal pounds',
    [
      ['Pounds (lbs)', '2.2'],
      ['Pounds (lbs)', '2.25'],
    ],
    36,
    ['2.25', '4'],
  ],
  ['more ounces than a pound has', [['Ounces (oz)', '20']], 52, ['3', '4']],
  [
    'nothing',
    [
      ['Pounds (lbs)', ''],
      ['Ounces (oz)', ''],
    ],
    0,
    ['', ''],
  ],
])('%s', (_case, keys, total, shown) => {
  const onChange = jest.fn();
  render(<WeightEntryField title="Pre - Weight" unit="Pound/Ounces" weight={36} onChange={onChange} />);
  for (const [field, text] of keys) fireEvent.changeText(screen.getByLabelText(field), text);
  expect(onChange.mock.lastCall[0]).toBe(total);
  const value = (field: string) => screen.getByLabelText(field).props.value;
  expect([value('Pounds (lbs)'), value('Ounces (oz)')]).toEqual(shown);
});
