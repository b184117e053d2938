import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Task } from '#/api/tasks/Task';
import type { TaskDataState } from './taskDataReducer';
import { belongsTo, isOfPlan } from './taskRules';

/**
 * The task that the birth of this breeding's litter belongs to: the opened one, unless the user has chosen another
 * pair since, or has come from a pregnancy check. A task that was made by hand names no breeding, only a doe.
 */
export function birthTaskOf(
  { id, breeders = [] }: BreedPlan,
  opened: Task | undefined,
  { tasks, searchTask }: TaskDataState,
): Task | null {
  const isOwn = opened?.breed_id
    ? isOfPlan(opened, id)
    : breeders.some((breeder) => breeder.id === opened?.breeders?.[0]?.id);
  const own = opened && isOwn ? opened : null;
  if (own?.subtype === 'birth') return own;
  const asksForIt = (task: Task) => task.subtype === 'birth' && isOfPlan(task, id);
  const known = [...tasks, ...(searchTask ?? [])];
  return known.find((task) => asksForIt(task) && !belongsTo('archived', task)) ?? own;
}
