import { readDay } from '#/core/dates/Day';
import type { BreedPlan, BreedPlanBody } from './BreedPlan';

/** A plan as a save sends it. */
export function planBody({ breeders, date, breed_chain_id, is_future_breeding }: BreedPlan): BreedPlanBody {
  const parent = (sex: string) => breeders?.find((breeder) => breeder.sex === sex)?.id;
  return {
    buck: parent('buck'),
    doe: parent('doe'),
    date,
    breed_chain_id: breed_chain_id ?? undefined,
    is_future_breeding: Number(is_future_breeding) === 1,
  };
}

/** The same for the form, with the date as a `Day`. */
export const planEntries = (plan: BreedPlan): BreedPlanBody => ({
  ...planBody(plan),
  date: readDay(plan.date) ?? plan.date,
});
