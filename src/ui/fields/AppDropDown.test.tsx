/*
 * Opens each drop-down by pressing it, presses a row, and checks that `onSelect` receives the
 * option together with its value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AppDropDown } from './AppDropDown';
import { AppDropDownNew } from './AppDropDownNew';

const units = [{ name: 'days' }, { name: 'weeks' }];

test('shows the chosen option, and reports another with its name', () => {
  const onSelect = jest.fn();
  render(<AppDropDown defaultValue="days" options={units} title="Schedule" onSelect={onSelect} />);
  // The button's accessible name joins the title and the chosen option.
  fireEvent.press(screen.getByRole('button', { name: 'Schedule: days' }));
  fireEvent.press(screen.getByText('weeks'));
  expect(onSelect).toHaveBeenCalledWith(units[1], 'weeks');
});

test('shows and reports the members it is told to', () => {
  const onSelect = jest.fn();
  const options = [
    { id: 1, label: 'Buck' },
    { id: 2, label: 'Doe' },
  ];
  render(
    <AppDropDownNew
      defaultValue={7}
      labelField="label"
      options={options}
      valueField="id"
      onSelect={onSelect}
    />,
  );
  // No option has the id 7, so the placeholder shows instead of a label.
  fireEvent.press(screen.getByText('Select item'));
  fireEvent.press(screen.getByText('Doe'));
  // The second argument comes from `valueField`, so it is the id 2 and not the label 'Doe'.
  expect(onSelect).toHaveBeenCalledWith(options[1], 2);
});
