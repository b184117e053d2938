import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { GlobalSettings } from '#/core/settings/GlobalSettings';
import * as device from '#/platform/device';
import { askSystemForDay } from '#/platform/systemDayDialog';

import { DatePicker } from './DatePicker';

jest.mock('#/platform/systemDayDialog');

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2023, 4, 20, 15) });
  Object.assign(GlobalSettings, { DateFormat: 'MM/DD/YYYY' });
});
afterEach(() => jest.useRealTimers());

test('the sheet hands over the day that was chosen, from the earliest on, when it is confirmed', () => {
  const onChange = jest.fn();
  render(<DatePicker minDate={new Date(2023, 5, 3)} title="Butchered" onChange={onChange} />);
  fireEvent.press(screen.getByText('Butchered'));
  fireEvent.press(screen.getByLabelText('June 2, 2023'));
  fireEvent.press(screen.getByText('Done'));
  fireEvent.press(screen.getByText('06/03/2023'));
  fireEvent.press(screen.getByLabelText('June 8, 2023'));
  fireEvent.press(screen.getByTestId('backdrop'));
  fireEvent.press(screen.getByText('06/03/2023'));
  fireEvent.press(screen.getByLabelText('June 9, 2023'));
  fireEvent.press(screen.getByText('Done'));
  expect(onChange.mock.calls).toEqual([[new Date(2023, 5, 3)], [new Date(2023, 5, 9)]]);
});

test("on Android the system's dialog asks, and may be left or fail", async () => {
  jest.replaceProperty(device, 'isAndroid', true);
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const onChange = jest.fn();
  render(<DatePicker date="05/04/2023" title="Bred" onChange={onChange} />);
  const ask = jest.mocked(askSystemForDay);
  for (const answer of [null, new Date(2023, 4, 6, 15)]) {
    ask.mockResolvedValueOnce(answer);
    await act(async () => fireEvent.press(screen.getByText('Bred')));
  }
  ask.mockRejectedValueOnce(new Error('No activity'));
  await act(async () => fireEvent.press(screen.getByText('Bred')));

  expect(ask).toHaveBeenNthCalledWith(1, new Date(2023, 4, 4), new Date(1970, 0, 1));
  expect(onChange.mock.calls).toEqual([[new Date(2023, 4, 6)]]);
  expect(warn).toHaveBeenCalledWith('Cannot open date picker', 'No activity');
  expect(screen.getByText('05/06/2023')).toBeTruthy();
});
