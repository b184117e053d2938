import type { Barn, Plan, Task } from './Barn';
import { addDays, type Day } from './days';
import { newTask } from './newRecords';
import type { Account, Chain, World } from './World';

type Subject = Pick<Task, 'type' | 'subject_id'> & { plan_id?: number };

/** Puts the tasks of a chain into the schedule, counted from its first day. */
export function startChain(chain: Chain, start: Day, subject: Subject, barn: Barn, world: World) {
  for (const item of chain.items) {
    const task: Task = {
      ...newTask(world.nextId(), addDays(start, item.days)),
      name: item.name,
      icon: item.icon.replace(' original', ''),
      chain_item_id: item.id,
      ...subject,
    };
    barn.tasks.set(task.id, task);
  }
}

export const tasksOf = (plan: Plan, barn: Barn) =>
  [...barn.tasks.values()].filter((task) => task.plan_id === plan.id);

/** Schedules the plan's tasks anew. The breeding itself is done when it has already taken place. */
export function schedulePlan(plan: Plan, barn: Barn, account: Account, world: World) {
  const done = new Set(tasksOf(plan, barn).flatMap((task) => (task.closed ? task.chain_item_id : [])));
  tasksOf(plan, barn).forEach(({ id }) => barn.tasks.delete(id));
  const chain = account.chains.find(({ id }) => id === plan.breed_chain_id);
  if (!chain) return;
  startChain(chain, plan.date, { type: 'breeder', subject_id: plan.doe_id, plan_id: plan.id }, barn, world);
  for (const task of tasksOf(plan, barn)) {
    const isBreeding = task.icon.startsWith('fa-venus-mars');
    if (isBreeding ? !plan.is_future_breeding : done.has(task.chain_item_id)) task.closed = 1;
  }
}

/** Takes the open tasks of a breeding that came to nothing, or to its end, off the schedule. */
export const dropOpenTasks = (plan: Plan, barn: Barn) =>
  tasksOf(plan, barn).forEach((task) => void (!task.closed && barn.tasks.delete(task.id)));

const steps: Record<number, number> = { 2: 7, 3: 14, 4: 28 };

/** Closes a task. A recurring one comes back on its next day. */
export function closeTask(task: Task, barn: Barn, world: World) {
  if (task.closed) return;
  task.closed = 1;
  const days = steps[task.recurring];
  if (!days) return;
  const next: Task = {
    ...task,
    id: world.nextId(),
    date: addDays(task.date, days),
    closed: 0,
    seen: false,
    read: false,
  };
  barn.tasks.set(next.id, next);
}
