import { fireEvent, render, screen } from '@testing-library/react-native';

import { GlobalSettings } from '#/core/settings/GlobalSettings';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { DateRangeView } from './DateRangeView';

test('the last day follows the first, and both go back to the screen before', () => {
  jest.useFakeTimers({ now: new Date(2023, 1, 20) });
  Object.assign(GlobalSettings, { DateFormat: 'MM/DD/YYYY' });
  const told: unknown[] = [];
  const navigation: Partial<AppNavigation> = { goBack: () => told.push('back') };
  render(
    <DateRangeView
      navigation={navigation as AppNavigation}
      route={{ params: { from: 'no date', onDone: (from, to) => told.push(from, to) } }}
    />,
  );
  fireEvent.press(screen.getByText('From'));
  fireEvent.press(screen.getByLabelText('February 28, 2023'));
  fireEvent.press(screen.getAllByText('Done').at(-1)!);
  expect(screen.getByText('03/01/2023')).toBeTruthy();
  fireEvent.press(screen.getByText('Done'));
  expect(told).toEqual([new Date(2023, 1, 28), new Date(2023, 2, 1), 'back']);
  jest.useRealTimers();
});
