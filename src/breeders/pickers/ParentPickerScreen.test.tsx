import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { showAlert } from '#/platform/alert';
import { platformFetch } from '#/platform/http';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { ParentPickerParams } from '#/ui/navigation/RootParamList';
import { ParentPickerScreen } from './ParentPickerScreen';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));
jest.mock('#/core/analytics', () => ({ mixpanelEvent: jest.fn() }));

const doe = (id: number, name: string, change: Partial<Breeder> = {}) =>
  ({ id, name, tattoo: String(id), sold_at: null, ...change }) as Breeder;
const does = [
  doe(12, 'hazel'),
  doe(13, 'Daisy'),
  doe(14, 'Rosie', { died: 1 }),
  doe(15, 'Ivy', { sold_at: '2026-01-02' }),
  doe(16, 'Now'),
  doe(17, 'Self'),
];

const onSelect = jest.fn();
const goBack = jest.fn();
/** How the server answers an added doe. */
let addition: Response;

async function open(params: Partial<ParentPickerParams> = {}) {
  jest
    .mocked(platformFetch)
    .mockImplementation(async (_address, init) =>
      init?.method === 'POST' ? addition : answer(200, { bucks: [doe(1, 'Buck')], does }),
    );
  const navigation = { goBack } as unknown as AppNavigation;
  render(
    <ParentPickerScreen
      navigation={navigation}
      route={{ params: { parentType: 'Mother', onSelect, ...params } }}
    />,
  );
  await act(async () => {});
}

const answer = (status: number, body: object) =>
  new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });
const shown = () => screen.queryAllByText(/ : /).map((row) => row.props.children);

test('offers the does that can be a mother, and finds them whatever the case', async () => {
  await open({ selectedParentId: '16', breederId: 17 });
  const search = screen.getByPlaceholderText('Search');
  const find = async (text: string) => {
    await act(async () => fireEvent.changeText(search, text));
    return shown();
  };
  expect(shown()).toEqual(['Daisy\u00a0:\u00a013', 'hazel\u00a0:\u00a012']);
  expect(await find('daisy')).toHaveLength(1);
  expect(await find('hazel : 1')).toHaveLength(1);
  expect(await find(' ')).toHaveLength(2);
  expect(screen.queryByLabelText('Add')).toBeNull();
});

test('an added doe is chosen at once; a refused one can be corrected', async () => {
  await open();
  fireEvent.press(screen.getByLabelText('Add'));
  fireEvent.changeText(screen.getByLabelText('Name'), 'Clover');
  const add = () => act(async () => fireEvent.press(screen.getAllByText('Add').at(-1)!));
  await add();
  fireEvent.changeText(screen.getByLabelText('ID'), 'C1');
  addition = answer(422, { errors: { tattoo: ['Taken.'] } });
  await add();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ title: 'Failed', message: 'Taken.' }));
  expect(screen.getByLabelText('Name').props.value).toBe('Clover');
  expect(goBack).not.toHaveBeenCalled();

  const clover = doe(20, 'Clover');
  addition = answer(200, { breeder: clover });
  await add();
  expect(onSelect).toHaveBeenCalledWith('Mother', clover);
  expect(goBack).toHaveBeenCalledTimes(1);
});
