import { fireEvent, render, screen } from '@testing-library/react-native';

import { AppCustomAlert } from '#/core/alerts';
import { GlobalSettings } from '#/core/settings/GlobalSettings';

import { DateRangePicker } from './DateRangePicker';

const onChange = jest.fn();
const alert = jest.spyOn(AppCustomAlert, 'show');
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2023, 4, 20, 15) });
  onChange.mockClear();
  alert.mockReset();
  Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' });
});
afterEach(() => jest.useRealTimers());

const picker = (fromDate = '', toDate = '') => (
  <DateRangePicker isForm fromDate={fromDate} title="Born" toDate={toDate} onChange={onChange} />
);
const tap = (day: number) => fireEvent.press(screen.getByLabelText(`May ${day}, 2023`));

test('a first day, then a later last one, then a new period', () => {
  render(picker());
  fireEvent.press(screen.getByText('Born'));
  expect(screen.getByText('Born Date Range')).toBeTruthy();
  tap(3);
  tap(3);
  tap(1);
  expect(alert.mock.calls).toEqual([
    [undefined, 'Select an upcoming date!'],
    [undefined, 'Select an upcoming date!'],
  ]);
  tap(6);
  expect(screen.getByText('From 03/05/2023 To 06/05/2023')).toBeTruthy();
  fireEvent.press(screen.getByText('Save'));
  screen.rerender(picker('2023-05-03', '2023-05-06'));
  fireEvent.press(screen.getByText('03/05/2023 - 06/05/2023'));
  tap(10);
  expect(screen.getByText('From 10/05/2023')).toBeTruthy();
  fireEvent.press(screen.getByText('Save'));
  expect(onChange.mock.calls).toEqual([
    ['2023-05-03', '2023-05-06'],
    ['2023-05-10', '2023-05-10'],
  ]);
});

test('what was picked and cancelled is no period, and without a new one the old one goes', () => {
  render(picker('2023-05-03', '2023-05-06'));
  fireEvent.press(screen.getByText('03/05/2023 - 06/05/2023'));
  tap(10);
  tap(12);
  fireEvent.press(screen.getByLabelText('Cancel'));
  fireEvent.press(screen.getByText('03/05/2023 - 06/05/2023'));
  fireEvent.press(screen.getByText('Save'));
  expect(onChange.mock.calls).toEqual([['', '']]);
});

test('an owner without dates clears the closed picker, but not the first day in the open one', () => {
  render(picker());
  fireEvent.press(screen.getByText('Born'));
  tap(3);
  screen.rerender(picker());
  tap(5);
  fireEvent.press(screen.getByText('Save'));
  expect(onChange.mock.calls).toEqual([['2023-05-03', '2023-05-05']]);
  screen.rerender(picker());
  expect(screen.queryByText(/2023/)).toBeNull();
  fireEvent.press(screen.getByText('Born'));
  expect(screen.getByText('May 2023')).toBeTruthy();
  expect(screen.queryByText(/^From/)).toBeNull();
});
