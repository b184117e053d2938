import type { Task } from '#/api/tasks/Task';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { accepted, type Answer } from '#/core/requests/Answer';
import { countServerChange } from '#/core/requests/serverChanges';
import { calendarSource, type CalendarQuestion, daysInView, fetchAhead } from './calendarSource';

test.each([
  ['2026-02-01', '2026-02-01', '2026-02-28'],
  ['2026-12-01', '2026-11-29', '2027-01-02'],
  ['2027-01-01', '2026-12-27', '2027-02-06'],
])('the month of %s shows %s until %s', (month, from, until) => {
  const [year = 0, index = 0] = month.split('-').map(Number);
  expect(daysInView(new Date(year, index - 1, 1))).toEqual({ from, until });
});

const february: CalendarQuestion = { tab: 'active', keyword: '', from: '2026-02-01', until: '2026-02-28' };
const march: CalendarQuestion = { ...february, from: '2026-03-01', until: '2026-04-04' };

test('each month of each tab has its copy, which ends with the next answer', async () => {
  const ask = jest.spyOn(ScheduleService, 'getEventsCalendarEvents');
  const load = (ids: number[], question: CalendarQuestion) => {
    ask.mockResolvedValueOnce(accepted(ids.map((id) => ({ id }) as Task)));
    return calendarSource.ask(question);
  };
  const copy = async (question: CalendarQuestion) =>
    (await calendarSource.read?.(question))?.map(({ id }) => id);
  await load([1, 2], february);
  await load([2], march);
  await load([3], february);
  await load([4], { ...february, tab: 'archived' });
  await load([], { ...february, keyword: 'nest' });
  expect([await copy(february), await copy(march)]).toEqual([[3], [2]]);
  expect(await copy({ ...february, tab: 'archived' })).toEqual([4]);
  expect(await copy({ ...february, keyword: 'nest' })).toBeUndefined();
});

test.each<[string, Answer<Task[]> | Error, number]>([
  ['which is the answer', accepted([{ id: 5 } as Task]), 1],
  ['or asks again when that fails', new Error('offline'), 2],
])('who turns to a month that is being fetched waits for it, %s', async (_, fetched, requests) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const ask = jest.spyOn(ScheduleService, 'getEventsCalendarEvents').mockReset();
  let end = () => {};
  ask
    .mockImplementationOnce(
      () =>
        new Promise((resolve, reject) => {
          end = () => (fetched instanceof Error ? reject(fetched) : resolve(fetched));
        }),
    )
    .mockResolvedValue(accepted([{ id: 5 } as Task]));
  const month: CalendarQuestion = { ...february, from: `2026-0${2 + requests}-29` };
  const fetching = fetchAhead(month);
  await new Promise((resolve) => setTimeout(resolve, 10));
  const asking = calendarSource.ask(month);
  end();
  expect((await asking).data).toEqual([{ id: 5 }]);
  await fetching;
  expect(ask).toHaveBeenCalledTimes(requests);
  // It is on the device by now.
  await fetchAhead(month);
  expect(ask).toHaveBeenCalledTimes(requests);
});

test('a month that was fetched before a task moved into it is asked for again', async () => {
  const ask = jest.spyOn(ScheduleService, 'getEventsCalendarEvents').mockReset();
  let end = () => {};
  ask
    .mockImplementationOnce(() => new Promise((resolve) => (end = () => resolve(accepted([])))))
    .mockResolvedValue(accepted([{ id: 5 } as Task]));
  const month: CalendarQuestion = { ...february, from: '2026-08-30' };
  const fetching = fetchAhead(month);
  await new Promise((resolve) => setTimeout(resolve, 10));
  countServerChange();
  expect((await calendarSource.ask(month)).data).toEqual([{ id: 5 }]);
  end();
  await fetching;
  expect(await calendarSource.read?.(month)).toEqual([{ id: 5 }]);
});

test('the archive is asked for with the marks of what is put away', async () => {
  const ask = jest.spyOn(ScheduleService, 'getEventsCalendarEvents').mockRejectedValue(new Error('offline'));
  const question: CalendarQuestion = {
    tab: 'archived',
    keyword: 'Nest',
    from: '2026-02-01',
    until: '2026-02-28',
  };
  await expect(calendarSource.ask(question)).rejects.toThrow('offline');
  expect(ask).toHaveBeenCalledWith({
    type: 'breeder,litter,general',
    searchQuery: 'nest',
    perPage: 'all',
    start_date: '2026-02-01',
    end_date: '2026-02-28',
    archived: true,
    expired: true,
  });
});
