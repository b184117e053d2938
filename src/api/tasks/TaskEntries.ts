import type { Id } from '#/api/records';
import type { Task, TaskSubject } from './Task';

/** What a user can change about a task. It is plain JSON, and may wait in the offline queue. */
export type TaskEntries = Pick<Task, 'name' | 'recurring' | 'icon' | 'notes' | 'closed'> & {
  /** "YYYY-MM-DD", or empty: the user's date format may be another one by the time this is sent. */
  day: string;
  /** The breeder or the litter; without an id for a general task. One changes as a whole. */
  about: { type: TaskSubject; id: Id | ''; name: string };
};
