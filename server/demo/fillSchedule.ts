import type { Barn, Litter, Plan } from '../records/Barn';
import { addDays, daysBetween } from '../records/days';
import { isActive } from '../records/fates';
import { newTask } from '../records/newRecords';
import { schedulePlan, startChain } from '../records/schedule';
import type { Account, World } from '../records/World';
import { mateOf } from './mateOf';

/** Days from today to the breeding. What lies in the past has taken place, except for the overdue one. */
const breedings = [-32, -31, -28, -16, -14, -13, -7, -1, 2, 5, 12, 19];
const overdue = -1;

const chores: [name: string, days: number, icon: string, recurring: number, notes?: string][] = [
  ['Clean the drop pans', 0, 'fa-calendar bg-gray', 2, 'Lime under the back row.'],
  ['Trim nails', -1, 'fa-paw bg-gray', 4],
  ['Order pellets', 3, 'fa-bookmark bg-gray', 3, 'Ask for the 18 % protein mix.'],
  ['Check the water lines', 4, 'fa-eye bg-gray', 2],
  ['Vaccinations', 9, 'fa-medkit bg-orange', 1, 'Dr. Okafor comes at nine.'],
  ['County rabbit show', 16, 'fa-trophy bg-gray', 1],
];

/** The tasks from a birth until the kits leave. */
export function scheduleLitter(litter: Litter, barn: Barn, account: Account, world: World) {
  const chain = account.chains.find(({ id }) => id === account.user.active_litter_chain_id);
  if (chain && litter.born)
    startChain(chain, litter.born, { type: 'litter', subject_id: litter.id }, barn, world);
}

/** Breedings in every stage around today, the tasks of the young litters, and chores. */
export function fillSchedule(barn: Barn, account: Account, world: World) {
  const today = world.today();
  const breeders = [...barn.breeders.values()].filter(isActive);
  const nursing = new Set(
    [...barn.litters.values()]
      .filter(({ born }) => born && daysBetween(born, today) < 28)
      .map(({ mother_id }) => mother_id),
  );
  const does = breeders.filter(({ id, sex }) => sex === 'doe' && !nursing.has(id));

  const plan = (doe: (typeof does)[number], date: string, changes: Partial<Plan> = {}): Plan => ({
    id: world.nextId(),
    date,
    buck_id: mateOf(doe, breeders)?.id ?? 0,
    doe_id: doe.id,
    breed_chain_id: account.user.active_breed_chains_id,
    is_future_breeding: date >= addDays(today, overdue) ? 1 : 0,
    missed: 0,
    birthed: 0,
    ...changes,
  });

  breedings.forEach((days, index) => {
    const doe = does[index];
    if (!doe) return;
    const breeding = plan(doe, addDays(today, days));
    barn.plans.set(breeding.id, breeding);
    schedulePlan(breeding, barn, account, world);
  });
  const missed = does[breedings.length];
  if (missed) {
    const breeding = plan(missed, addDays(today, -48), { missed: 1 });
    barn.plans.set(breeding.id, breeding);
  }

  for (const litter of barn.litters.values()) {
    if (!litter.born || daysBetween(litter.born, today) > 90) continue;
    const mother = barn.breeders.get(litter.mother_id);
    if (mother) {
      const breeding = plan(mother, litter.bred ?? litter.born, { birthed: 1, is_future_breeding: 0 });
      breeding.buck_id = litter.father_id;
      barn.plans.set(breeding.id, breeding);
      litter.plan_id = breeding.id;
    }
    scheduleLitter(litter, barn, account, world);
  }

  for (const [name, days, icon, recurring, notes = ''] of chores) {
    const task = { ...newTask(world.nextId(), addDays(today, days)), name, icon, recurring, notes };
    barn.tasks.set(task.id, task);
  }

  // What lies further back has been done.
  for (const task of barn.tasks.values()) if (task.date < addDays(today, -2)) task.closed = 1;
}
