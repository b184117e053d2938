import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { BreederService } from '#/api/breeders/BreederService';
import type { Task } from '#/api/tasks/Task';
import { TaskService } from '#/api/tasks/TaskService';
import { AppAlert } from '#/core/alerts';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { getQueueHistory } from '#/offline/queueHistory';
import { store } from '#/state/store';
import { PregnancyCheckForm } from './PregnancyCheckForm';

const event = { id: 40, breed_id: 9 } as Task;
const accepted = { status: 200, ok: true, data: { success: true, status: true } };
const host = { birthSave: jest.fn(), afterMissed: jest.fn(), closeModal: jest.fn() };

const alert = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
const check = jest.spyOn(BreederService, 'pregnancyCheckAdd');
const missed = jest.spyOn(TaskService, 'missed');
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(true);
  check.mockResolvedValue(accepted);
  missed.mockResolvedValue(accepted);
  render(<PregnancyCheckForm {...host} event={event} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
});
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

test('a refused check is no success, and can be saved again', async () => {
  check.mockResolvedValueOnce({ ...accepted, data: { success: false } });
  await press('Save');
  expect(alert).toHaveBeenLastCalledWith('Failed', 'Pregnancy check Failed');
  expect(host.closeModal).not.toHaveBeenCalled();
  await press('Save');
  expect(alert).toHaveBeenLastCalledWith('Success', 'Pregnancy check update successfully');
  expect(host.afterMissed).toHaveBeenCalled();
  expect(host.closeModal).toHaveBeenCalled();
});

test('after a miss the plan may be given up; while that is refused, the question stays', async () => {
  missed.mockResolvedValueOnce({ ...accepted, data: { status: false } });
  await press('Not Pregnant (Miss)');
  await press('Save');
  await press('Yes');
  expect(host.closeModal).not.toHaveBeenCalled();
  await press('Yes');
  expect(missed).toHaveBeenLastCalledWith(9);
  expect(host.afterMissed).toHaveBeenCalledTimes(1);
  expect(host.closeModal).toHaveBeenCalledTimes(1);
});

test('in the barn, the miss and the end of its plan both wait for a network', async () => {
  jest.mocked(NetworkStatus.isConnected).mockResolvedValue(false);
  await press('Not Pregnant (Miss)');
  await press('Save');
  await press('Yes');
  expect([...check.mock.calls, ...missed.mock.calls]).toEqual([]);
  const waiting = (await getQueueHistory()) ?? [];
  expect(waiting.map(({ type }) => type).sort()).toEqual(['Pregnancy Check', 'Schedule Breed Missed']);
  expect(host.closeModal).toHaveBeenCalledTimes(1);
});

test('a birth is handed over to the host', async () => {
  await press('Birth');
  await press('Save');
  expect(check).toHaveBeenCalledWith(40, expect.objectContaining({ event_id: 40, result: 'birth' }));
  await press('Yes');
  expect(host.birthSave).toHaveBeenCalled();
  expect(host.afterMissed).not.toHaveBeenCalled();
  expect(host.closeModal).toHaveBeenCalled();
});
