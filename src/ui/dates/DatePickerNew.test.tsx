import { fireEvent, render, screen } from '@testing-library/react-native';

import { GlobalSettings } from '#/core/settings/GlobalSettings';

import { DatePickerNew } from './DatePickerNew';

const onChange = jest.fn();
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2023, 4, 20, 15) });
  onChange.mockClear();
  Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' });
});
afterEach(() => jest.useRealTimers());

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const born = (props: { date?: string; minDate?: Date } = {}) => (
  <DatePickerNew date="04/05/2023" title="Born" onChange={onChange} {...props} />
);

test('a day of another month and year', () => {
  render(born());
  fireEvent.press(screen.getByText('04/05/2023'));
  expect(screen.getByText('Born Date')).toBeTruthy();
  press('May');
  press('March');
  press('2023');
  press('Earlier years');
  press('Cancel');
  press('2023');
  press('Earlier years');
  press('2019');
  press('March 31, 2019');
  expect(onChange.mock.calls).toEqual([['31/03/2019']]);
  expect(screen.queryByText('Born Date')).toBeNull();
  expect(screen.getByText('31/03/2019')).toBeTruthy();

  // The owner doesn't keep the chosen day, so the field shows the owner's.
  screen.rerender(born());
  expect(screen.getByText('04/05/2023')).toBeTruthy();
});

test('an owner that redraws leaves the open calendar at its month', () => {
  render(born());
  fireEvent.press(screen.getByText('04/05/2023'));
  press('Next month');
  screen.rerender(born());
  press('June 1, 2023');
  expect(onChange).toHaveBeenCalledWith('01/06/2023');
});

test('an empty field offers today, stays empty when cancelled, and refuses days that are too early', () => {
  render(born({ date: 'soon', minDate: new Date(2023, 4, 18, 12) }));
  fireEvent.press(screen.getByText('Born'));
  press('May 17, 2023');
  press('Cancel');
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Born'));
  press('May 20, 2023');
  fireEvent.press(screen.getByText('20/05/2023'));
  // By now it is chosen.
  press('May 20, 2023');
  press('Cancel');
  screen.rerender(born({ date: 'soon', minDate: new Date(2023, 4, 18, 12) }));
  fireEvent.press(screen.getByText('Born'));
  press('May 18, 2023');
  fireEvent.press(screen.getByText('18/05/2023'));
  press('Next month');
  press('Today');
  expect(onChange.mock.calls).toEqual([['20/05/2023'], ['18/05/2023'], ['20/05/2023']]);
});
