import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { getBreedersDoe, setBreedersDoe } from '#/api/LocalCache';
import { AppEventBus, EventSubscription } from '#/core/events';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { platformFetch } from '#/platform/http';
import { BuckOrDoeSelector } from './BuckOrDoeSelector';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const doe = (id: number | string, name: string, change: object = {}) =>
  ({ id, name, tattoo: '12', sold_at: null, archived: 0, ...change }) as never;
const does = [
  doe(3, 'hazel'),
  doe('7', 'Daisy'),
  doe(4, 'Rosie', { archived: 1 }),
  doe(5, 'Clover', { sold_at: '2026-01-02' }),
];
const onSelect = jest.fn();
const closeModal = jest.fn();

async function open({ isOnline = true, isFromBreed = false } = {}) {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(isOnline);
  const headers = { 'content-type': 'application/json' };
  jest
    .mocked(platformFetch)
    .mockImplementation(async () => new Response(JSON.stringify({ bucks: [], does }), { headers }));
  render(
    <BuckOrDoeSelector
      closeModal={closeModal}
      isBuckPicker={false}
      isFromBreed={isFromBreed}
      selectedId={7}
      onSelect={onSelect}
    />,
  );
  await act(async () => {});
  await act(async () => {});
}
const shown = () => screen.queryAllByText(/ : 12$/).map((row) => row.props.children);

test('offers the active does by name, marks the chosen one and hands over another', async () => {
  await open();
  expect(shown()).toEqual(['Daisy : 12', 'hazel : 12']);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Daisy/);
  fireEvent.press(screen.getByText('hazel : 12'));
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  fireEvent.press(screen.getByText('Save Selection'));
  expect(onSelect).toHaveBeenCalledWith(
    { id: 3, name: 'hazel : 12' },
    false,
    expect.objectContaining({ id: 3, tattoo: '12' }),
  );
  expect(closeModal).toHaveBeenCalled();
  expect(await getBreedersDoe()).toBeNull();
});

test('a list that failed is no empty one, and comes with the network', async () => {
  await open({ isOnline: false });
  expect(screen.getByText("The list couldn't be loaded")).toBeTruthy();
  expect(screen.getByText('Try again')).toBeTruthy();
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(true);
  await act(async () => AppEventBus.publish(EventSubscription.NoNetwork, { isConnected: true }));
  expect(shown()).toEqual(['Daisy : 12', 'hazel : 12']);
});

test('keeps the list for the time without a network where it is asked to', async () => {
  await open({ isFromBreed: true });
  expect(await getBreedersDoe()).toHaveLength(4);
  screen.unmount();
  await setBreedersDoe([doe(9, 'Kept'), doe(8, 'Gone', { archived: 1 })]);
  await open({ isOnline: false });
  expect(shown()).toEqual(['Kept : 12']);
});
