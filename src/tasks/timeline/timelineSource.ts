import { getBreederTimeLine, setBreederTimeLine } from '#/api/LocalCache';
import type { Id, Paged } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
import { TaskService } from '#/api/tasks/TaskService';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import { askTasks } from '#/offline/askTasks';
import { withQueuedWork } from '#/offline/withQueuedWork';

export type TimelineView = 'Active' | 'Archived';

/** Whose tasks, and which of them. */
export type TimelineQuestion = { of: 'breeder' | 'litter'; id: Id; view: TimelineView };

/** The tasks of one breeder or litter by their date. */
export const timelineSource: PagedSource<Task, TimelineQuestion, Partial<Paged<Task>>> = {
  pageSize: 10,
  ask: ({ of, id, view }, page) =>
    askTasks(
      TaskService.getTasksTimeline({
        type: 'general,litter,breeder',
        searchQuery: '',
        page,
        perPage: 10,
        order: 'date|asc',
        'filters[breed]': '',
        'filters[subtype]': '',
        'filters[type]': '',
        ...(view === 'Archived' && { expired: true, archived: true }),
        ...(of === 'breeder' ? { breeder_id: id, litter_id: 0 } : { litter_id: id }),
      }),
    ),
  pageOf: (answer) => answer,
  copyOf({ of, id, view }) {
    // A breeder and a litter may have the same id.
    const name = (of === 'litter' ? 'litter_' : '') + id + view;
    return {
      async read() {
        const tasks = await getBreederTimeLine(name);
        return tasks && withQueuedWork(tasks);
      },
      write: (tasks) => setBreederTimeLine(tasks, name),
    };
  },
};
