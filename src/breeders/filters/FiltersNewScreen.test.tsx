import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { BreederFilter } from '#/ui/tables/BreederFilter';
import { emptyFilter } from './emptyFilter';
import { FiltersNewScreen } from './FiltersNewScreen';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));

const given: BreederFilter = {
  ...emptyFilter(),
  id: 'T7',
  bornFrom: '2026-01-03',
  isDoe: 'Does',
  category: '',
  bred: '',
};

const edit = () => {
  fireEvent.changeText(screen.getByLabelText('Breed'), ' rex');
  fireEvent.press(screen.getByLabelText('Buck'));
};

test.each<[string, () => void, BreederFilter | undefined]>([
  ['Apply', () => {}, given],
  ['Apply', edit, { ...given, breed: ' rex', isDoe: 'Bucks' }],
  ['Reset', edit, emptyFilter()],
  ['Cancel', edit, undefined],
])('"%s" hands the right filter to the list', async (button, change, expected) => {
  const onSubmit = jest.fn();
  const goBack = jest.fn();
  const route = { params: { filterOptions: given, onSubmit } };
  render(<FiltersNewScreen navigation={{ goBack } as unknown as AppNavigation} route={route} />);
  await act(async () => {});
  change();
  fireEvent.press(screen.getByText(button));
  expect(onSubmit.mock.calls).toEqual(expected ? [[expected]] : []);
  expect(goBack).toHaveBeenCalledTimes(1);
});
