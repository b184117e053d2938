/*
 * Shapes a breeding plan into answer objects. briefPlan formats the date and adds the parents;
 * showPlan builds on it with the chain and the tasks that carry the plan's id.
 */
import type { Barn, Plan } from '../records/Barn';
import type { Format } from '../records/Format';
import type { Account } from '../records/World';
import { briefBreeder } from './briefBreeder';
import { briefTask } from './briefTask';

export function briefPlan(plan: Plan, barn: Barn, format: Format) {
  // An id without a breeder in the barn is dropped, so such a plan is named by the other parent
  // alone, without a stray ' & '.
  const breeders = [plan.buck_id, plan.doe_id].flatMap((id) => barn.breeders.get(id) ?? []);
  return {
    ...plan,
    date: format.day(plan.date),
    name: breeders.map(({ name }) => name).join(' & '),
    breeders: breeders.map((breeder) => briefBreeder(breeder, format)),
  };
}

export function showPlan(plan: Plan, barn: Barn, account: Account, format: Format) {
  const chain = account.chains.find(({ id }) => id === plan.breed_chain_id);
  // Sorted by the stored dates, before briefTask shapes the tasks; active_events filters this same
  // array and so keeps its order.
  const events = [...barn.tasks.values()]
    .filter((task) => task.plan_id === plan.id)
    .sort((a, b) => a.date.localeCompare(b.date));
  return {
    ...briefPlan(plan, barn, format),
    breed_chain: chain ? { id: chain.id, name: chain.name } : null,
    events: events.map((task) => briefTask(task, format)),
    active_events: events.filter(({ closed }) => !closed).map((task) => briefTask(task, format)),
  };
}
