import type { Id } from '#/api/records';
import type { Day } from '#/core/dates/Day';
import type { Task, TaskSubject } from './Task';

/** What a user can change about a task. It is plain JSON, and may wait in the offline queue. */
export type TaskEntries = Pick<Task, 'name' | 'recurring' | 'icon' | 'notes' | 'closed'> & {
  date: Day | string;
  /** The breeder or the litter; without an id for a general task. One changes as a whole. */
  about: { type: TaskSubject; id: Id | ''; name: string };
};
