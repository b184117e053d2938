import type { Id } from '#/api/records';
import type { ScheduleWeekEntry } from '#/api/tasks/ScheduleWeekEntry';
import type { TaskSubject } from '#/api/tasks/Task';
import type { TaskSubjects } from '#/tasks/taskFacts';

import type { GridLists } from './gridSource';

/** The tasks of one subject, week by week. */
export type GridColumn = {
  id: Id;
  type: TaskSubject;
  /** What the user calls the subject; may be empty. */
  name: string;
  subjects: TaskSubjects;
  entries: ScheduleWeekEntry[];
};

/** The user's own tasks, then each breeder's, then each litter's; a subject without tasks has no column. */
export function gridColumns({ general, breeders, litters }: GridLists): GridColumn[] {
  const columns: GridColumn[] = [
    { id: 'GeneralEvents', type: 'general', name: 'G', subjects: {}, entries: general ?? [] },
    ...(breeders ?? []).map(({ events = [], ...breeder }): GridColumn => ({
      id: breeder.id,
      type: 'breeder',
      name: breeder.tattoo ?? '',
      subjects: { breeder },
      entries: events,
    })),
    ...(litters ?? []).map(({ events = [], ...litter }): GridColumn => ({
      id: litter.id,
      type: 'litter',
      name: String(litter.given_id ?? ''),
      subjects: { litter },
      entries: events,
    })),
  ];
  return columns
    .map((column) => ({ ...column, entries: column.entries.filter(({ count }) => count) }))
    .filter(({ entries }) => entries.length > 0);
}
