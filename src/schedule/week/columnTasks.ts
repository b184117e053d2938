import { getAllEvents, setAllEvents } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { ScheduleWeekEntry } from '#/api/tasks/ScheduleWeekEntry';
import type { Task } from '#/api/tasks/Task';
import { accepted } from '#/core/requests/Answer';
import { alertRefusal } from '#/core/requests/refusal';
import { askTasks } from '#/offline/askTasks';
import { subjectOf } from '#/tasks/taskFacts';

import type { ScheduleColumn } from './gridColumns';

/** The tasks of a column: those of one week, or without an entry all that are not archived. */
type Asked = Pick<ScheduleColumn, 'id' | 'type'> & { entry?: ScheduleWeekEntry };

/** The device keeps the tasks of one column, whichever was looked at last. */
function isOf(task: Task, { id, type }: Asked) {
  const { breeder, litter } = subjectOf(task);
  return task.type === type && (type === 'general' || (breeder ?? litter)?.id === id);
}

export const columnTasks = {
  async read(asked: Asked) {
    const known = asked.entry ? null : await getAllEvents();
    return known?.length && known.every((task) => isOf(task, asked)) ? known : null;
  },
  async ask({ id, type, entry }: Asked) {
    if (!entry) return askTasks(ScheduleService.getAllEvents(id, type));
    // A single task came with the grid.
    if (entry.count === 1 && entry.event) return askTasks(Promise.resolve(accepted([entry.event])));
    return askTasks(ScheduleService.getEventsByStartDate(id, entry.start_date, type));
  },
  write: (tasks: Task[], { entry }: Asked) => (entry ? undefined : setAllEvents(tasks)),
  onRefused: alertRefusal,
};

/** Takes a deleted task out of the device's copy. */
export async function forgetTask(id: Id) {
  const known = await getAllEvents();
  await setAllEvents(known?.filter((task) => task.id !== id));
}
