import { getEvents } from '#/api/LocalCache';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { ScheduleWeeks } from '#/api/tasks/ScheduleWeekEntry';
import { showAlert } from '#/platform/alert';

import { gridColumns } from './gridColumns';
import { gridSource } from './gridSource';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('#/platform/network', () => ({ isReachable: async () => true }));

const weeks = (...counts: number[]) =>
  counts.map((count, index) => ({ start_date: `0${index}`, end_date: `0${index}`, count }));

test('a refused list is told and leaves the columns of the others', async () => {
  const answers: Record<string, ScheduleWeeks> = {
    weeks: weeks(1, 1),
    general: weeks(0, 2),
    breeder: { message: 'No permission for breeders' },
    litter: {
      litters: [
        { id: 8, given_id: 23, events: weeks(1, 0) },
        { id: 9, given_id: 24, events: weeks(0, 0) },
      ],
    } as unknown as ScheduleWeeks,
  };
  jest
    .spyOn(ScheduleService, 'getEvents')
    .mockImplementation(async (type) => ({ status: 200, ok: true, data: answers[type] ?? null }));

  const { data: lists } = await gridSource.ask();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith(
    expect.objectContaining({ title: 'Failed Breeder Data', message: 'No permission for breeders' }),
  );
  expect(lists && gridColumns(lists)).toMatchObject([
    { name: 'G', entries: [{ start_date: '01' }] },
    { name: '23', type: 'litter', entries: [{ start_date: '00' }] },
  ]);

  if (lists) gridSource.write(lists);
  expect(await getEvents('general')).toEqual(answers.general);
  expect(await getEvents('breeder')).toBeNull();
});

test('a server that is down empties no column', async () => {
  jest
    .spyOn(ScheduleService, 'getEvents')
    .mockResolvedValue({ status: 503, ok: false, data: {} as ScheduleWeeks });
  await expect(gridSource.ask()).rejects.toThrow('503');
});
