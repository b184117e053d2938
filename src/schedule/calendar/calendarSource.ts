import { changeCalendarEvents, getCalendarEvents } from '#/api/LocalCache';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { Task } from '#/api/tasks/Task';
import { monthWeeks } from '#/core/dates/months';
import { isoDay, readUserDate } from '#/core/dates/userDate';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { askTasks } from '#/offline/askTasks';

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

/** What is done stays out of the other tabs' copy. */
const copyName = (tab: CalendarTab) => (tab === 'archived' ? tab : typeOf(tab));

/** What was known of other days, and what the server says of these. */
function withDays(known: Task[], fresh: Task[], { from, until }: Pick<CalendarQuestion, 'from' | 'until'>) {
  const ids = new Set(fresh.map(({ id }) => id));
  const others = known.filter(({ id, date }) => {
    const day = isoDay(readUserDate(date));
    return !ids.has(id) && day !== '' && (day < from || day > until);
  });
  return [...others, ...fresh];
}

/** The tasks of the weeks in view. A device that can't ask shows those that it has seen. */
export const calendarSource: RecordSource<CalendarQuestion, Task[]> = {
  read: async ({ tab, keyword }) => (keyword ? null : getCalendarEvents(copyName(tab))),
  ask: ({ tab, keyword, from, until }) =>
    askTasks(
      ScheduleService.getEventsCalendarEvents({
        type: typeOf(tab),
        searchQuery: keyword.toLowerCase(),
        perPage: 'all',
        start_date: from,
        end_date: until,
        ...(tab === 'archived' && { archived: true, expired: true }),
      }),
    ),
  write(tasks, question) {
    if (question.keyword) return;
    void changeCalendarEvents(copyName(question.tab), (known) => withDays(known ?? [], tasks, question));
  },
};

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
