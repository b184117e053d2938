import type { BreedPlan } from '#/api/breeding/BreedPlan';
import { labelPlans } from '#/api/breeding/labelPlans';
import { getBreederPlans } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { askQuietly } from '#/core/requests/askQuietly';

/** A breeding as the device knows it, else as the server does. */
export async function findPlan(id: Id): Promise<BreedPlan | undefined> {
  const among = (plans: BreedPlan[] | null) =>
    Array.isArray(plans) ? labelPlans(plans).find((plan) => String(plan.id) === String(id)) : undefined;
  const kept = among(await getBreederPlans());
  return kept ?? among((await askQuietly(ScheduleService.getUserPlans)).data);
}
