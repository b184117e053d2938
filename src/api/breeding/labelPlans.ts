import { readUserDate, userDateShort } from '#/core/dates/userDate';
import type { BreedPlan } from './BreedPlan';

/** The plans as the pickers show them: earliest first, each with its date in short and its name. */
export function labelPlans(plans: readonly BreedPlan[]): BreedPlan[] {
  return plans
    .map((plan) => ({ plan, date: readUserDate(plan.date) }))
    .sort((one, other) => Number(one.date) - Number(other.date))
    .map(({ plan, date }) => ({
      ...plan,
      searchName: `${date ? userDateShort(date) : plan.date} ${plan.name}`,
    }));
}
