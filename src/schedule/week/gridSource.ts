import { getEvents, setEvents } from '#/api/LocalCache';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { ScheduleWeekEntry, ScheduleWeeks } from '#/api/tasks/ScheduleWeekEntry';
import type { TaskSubject } from '#/api/tasks/Task';
import { AppAlert } from '#/core/alerts';
import { accepted, type Answer } from '#/core/requests/Answer';
import { askIfOnline } from '#/core/requests/askIfOnline';
import { isProcessed } from '#/core/requests/isProcessed';
import { firstErrorOf, isRefused } from '#/core/requests/refusal';

type Lists = Exclude<ScheduleWeeks, unknown[]>;

/** What the week grid is made of. A list that the server refused is null. */
export type GridLists = {
  weeks: ScheduleWeekEntry[] | null;
  general: ScheduleWeekEntry[] | null;
  breeders: NonNullable<Lists['breeders']> | null;
  litters: NonNullable<Lists['litters']> | null;
};

const titles: Partial<Record<string, string>> = {
  general: 'Failed General Data',
  breeder: 'Failed Breeder Data',
  litter: 'Failed Litter Data',
};

async function ask<List>(type: TaskSubject | 'weeks', listOf: (answer: ScheduleWeeks) => List | undefined) {
  const answer = await ScheduleService.getEvents(type);
  // A server that is down refuses nothing: the grid keeps what it shows, or offers another try.
  if (!isProcessed(answer)) throw new Error(`The schedule was not loaded: status ${answer.status}`);
  const list = answer.data && !isRefused(answer) ? listOf(answer.data) : undefined;
  if (list) return list;
  AppAlert.show(titles[type] ?? 'Failed', reasonOf(answer));
  return null;
}

function reasonOf(answer: Answer<ScheduleWeeks>) {
  const { data } = answer;
  const message = data && !Array.isArray(data) ? data.message : undefined;
  return firstErrorOf(answer) ?? message ?? 'API request failed. Please try again later.';
}

const weeksIn = (answer: ScheduleWeeks) => (Array.isArray(answer) ? answer : undefined);
const listsIn = (answer: ScheduleWeeks) => (Array.isArray(answer) ? undefined : answer);

/** Three long lists at once would keep each other waiting on a weak network. */
async function askSubjects() {
  return {
    general: await ask('general', weeksIn),
    breeders: await ask('breeder', (answer) => listsIn(answer)?.breeders),
    litters: await ask('litter', (answer) => listsIn(answer)?.litters),
  };
}

export const gridSource = {
  async read(): Promise<GridLists | null> {
    const [general, breeders, litters] = await Promise.all([
      getEvents('general'),
      getEvents('breeder'),
      getEvents('litter'),
    ]);
    return general && breeders && litters && { weeks: null, general, breeders, litters };
  },
  ask: () =>
    askIfOnline(async () => {
      const [weeks, subjects] = await Promise.all([ask('weeks', weeksIn), askSubjects()]);
      // Without the last of the three lists those that the device has stay in sight.
      const known = subjects.litters ? null : await gridSource.read();
      return accepted<GridLists>({ ...(known ?? subjects), weeks });
    }),
  recordOf: (lists: GridLists) => lists,
  write({ general, breeders, litters }: GridLists) {
    void setEvents(general, 'general');
    void setEvents(breeders, 'breeder');
    void setEvents(litters, 'litter');
  },
};
