import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { platformFetch } from '#/platform/http';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { CategoryChoice, CategoryPickerParams } from '#/ui/navigation/RootParamList';
import { CategoryPickerScreen } from './CategoryPickerScreen';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const onSelect = jest.fn();
const all = { id: 0, name: 'All' };

async function open(params: CategoryPickerParams) {
  const navigation = { goBack: jest.fn() } as unknown as AppNavigation;
  render(<CategoryPickerScreen navigation={navigation} route={{ params: { onSelect, ...params } }} />);
  await act(async () => {});
}

function create(name: string) {
  fireEvent.press(screen.getByLabelText('Add'));
  fireEvent.changeText(screen.getByLabelText('Name'), name);
  fireEvent.press(screen.getByText('Save'));
}

test('a new category joins the list of the form, which holds one of them', async () => {
  const categories: CategoryChoice[] = [{ id: 3, name: 'Show' }];
  await open({ categories, selectedCategory: categories[0], showAdd: true });
  create('Pets');
  create('Meat');
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  fireEvent.press(screen.getByLabelText('Check'));
  expect(onSelect).toHaveBeenCalledWith({ id: 'new', name: 'Meat' });
  expect(categories).toEqual([
    { id: 3, name: 'Show' },
    { id: 'new', name: 'Meat' },
  ]);
  expect(platformFetch).not.toHaveBeenCalled();
});

test('the check hands back what was chosen before, or else the first category', async () => {
  const headers = { 'content-type': 'application/json' };
  const body = JSON.stringify({ categories: [{ id: 3, name: 'Show' }] });
  jest.mocked(platformFetch).mockImplementation(async () => new Response(body, { headers }));
  for (const [selectedCategory, expected] of [
    [all, all],
    [undefined, { id: 3, name: 'Show' }],
  ]) {
    await open({ selectedCategory });
    fireEvent.press(screen.getByLabelText('Check'));
    expect(onSelect).toHaveBeenLastCalledWith(expected);
    screen.unmount();
  }
});
