import { calendarEventsKey, getCalendarEvents } from '#/api/LocalCache';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { Task } from '#/api/tasks/Task';
import { monthWeeks } from '#/core/dates/months';
import { isoDay } from '#/core/dates/userDate';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import type { Answer } from '#/core/requests/Answer';
import { askAndCache } from '#/core/requests/askAndCache';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { untilNetworkIdle } from '#/core/requests/send';
import { serverChanges } from '#/core/requests/serverChanges';
import { askTasks } from '#/offline/askTasks';
import { withQueuedWork } from '#/offline/withQueuedWork';

export type CalendarTab = 'active' | 'general' | 'breeder' | 'litter' | 'archived';

export type CalendarQuestion = {
  tab: CalendarTab;
  keyword: string;
  /** The first and the last day in view, as "YYYY-MM-DD". */
  from: string;
  until: string;
};

export function daysInView(month: Date): Pick<CalendarQuestion, 'from' | 'until'> {
  const days = monthWeeks(month).flat();
  return { from: isoDay(days[0]), until: isoDay(days.at(-1)) };
}

const typeOf = (tab: CalendarTab) =>
  tab === 'active' || tab === 'archived' ? 'breeder,litter,general' : tab;

/**
 * Each month has its own copy: a large herd's weighs megabytes, and who turns the page waits for no other. What is done
 * stays out of the other tabs' copies.
 */
const copyName = ({ tab, from }: CalendarQuestion) => `${tab === 'archived' ? tab : typeOf(tab)} ${from}`;

/** Months that are fetched before the user turns to them. A change since then may have moved a task into one. */
const ahead = new Map<string, { month: Promise<Answer<Task[]>>; changes: number }>();

function askMonth(question: CalendarQuestion, isBackground = false): Promise<Answer<Task[]>> {
  const { tab, keyword, from, until } = question;
  const ask = () =>
    ScheduleService.getEventsCalendarEvents({
      type: typeOf(tab),
      searchQuery: keyword.toLowerCase(),
      perPage: 'all',
      start_date: from,
      end_date: until,
      ...(tab === 'archived' && { archived: true, expired: true }),
    });
  return keyword ? ask() : askAndCache(calendarEventsKey(copyName(question)), ask, isBackground);
}

/** The tasks of the weeks in view. A device that can't ask shows those that it has seen. */
export const calendarSource: RecordSource<CalendarQuestion, Task[]> = {
  async read(question) {
    const tasks = question.keyword ? null : await getCalendarEvents(copyName(question));
    return tasks && withQueuedWork(tasks);
  },
  async ask(question) {
    const known = question.keyword ? undefined : ahead.get(copyName(question));
    const isLatest = known?.changes === serverChanges();
    const fetched = isLatest ? await known?.month.catch(() => null) : null;
    return askTasks(fetched?.data ? Promise.resolve(fetched) : askMonth(question));
  },
};

/** Fetches a month that the user may turn to next, unless the device has it. */
export async function fetchAhead(question: CalendarQuestion): Promise<void> {
  const name = copyName(question);
  await untilNetworkIdle();
  if (ahead.has(name) || (await getCalendarEvents(name)) || (await NetworkStatus.isConnected()) === false)
    return;
  const month = askMonth(question, true);
  ahead.set(name, { month, changes: serverChanges() });
  await month.catch((error: unknown) => console.warn('The next month was not fetched', error));
  ahead.delete(name);
}

/** Finds the tasks of a day in the user's date format. */
export function byDay(tasks: readonly Task[]) {
  const days = new Map<string, Task[]>();
  for (const task of tasks) {
    const others = days.get(task.date);
    if (others) others.push(task);
    else days.set(task.date, [task]);
  }
  return days;
}
