import type { Task } from '#/api/tasks/Task';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { getCalendarEvents } from '#/api/LocalCache';
import { calendarSource, type CalendarQuestion, daysInView } from './calendarSource';

test.each([
  ['2026-02-01', '2026-02-01', '2026-02-28'],
  ['2026-12-01', '2026-11-29', '2027-01-02'],
  ['2027-01-01', '2026-12-27', '2027-02-06'],
])('the month of %s shows %s until %s', (month, from, until) => {
  const [year = 0, index = 0] = month.split('-').map(Number);
  expect(daysInView(new Date(year, index - 1, 1))).toEqual({ from, until });
});

test('the device keeps other months, and of this one what the server says now', async () => {
  const task = (id: number, date: string) => ({ id, date }) as Task;
  const february: CalendarQuestion = { tab: 'active', keyword: '', from: '2026-02-01', until: '2026-02-28' };
  const march: CalendarQuestion = { ...february, from: '2026-03-01', until: '2026-04-04' };
  const moved = task(2, '03/02/2026');
  await calendarSource.write?.([task(1, '02/03/2026'), task(2, '02/04/2026')], february);
  await calendarSource.write?.([moved], march);
  await calendarSource.write?.([task(3, '02/05/2026')], february);
  await calendarSource.write?.([task(4, '02/05/2026')], { ...february, tab: 'archived' });
  await calendarSource.write?.([], { ...february, keyword: 'nest' });
  expect(await calendarSource.read?.(february)).toEqual([moved, task(3, '02/05/2026')]);
  expect(await getCalendarEvents('archived')).toHaveLength(1);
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
