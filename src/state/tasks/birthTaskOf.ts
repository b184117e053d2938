import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Task } from '#/api/tasks/Task';
import { belongsTo, isOfPlan } from './taskRules';

/**
 * The task that the birth of this breeding's litter belongs to: the opened one, unless the user has chosen another
 * pair since. A task that was made by hand names no breeding, only a doe.
 */
export function birthTaskOf(
  { id, breeders = [] }: BreedPlan,
  opened: Task | undefined,
  known: readonly Task[],
): Task | null {
  const isOwn = opened?.breed_id
    ? isOfPlan(opened, id)
    : breeders.some((breeder) => breeder.id === opened?.breeders?.[0]?.id);
  if (opened && isOwn) return opened;
  const asksForIt = (task: Task) => task.subtype === 'birth' && isOfPlan(task, id);
  return known.find((task) => asksForIt(task) && !belongsTo('archived', task)) ?? null;
}
