import type { BreedPlan } from '#/api/breeding/BreedPlan';
import { labelPlans } from '#/api/breeding/labelPlans';
import { getBreederPlans } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { Task } from '#/api/tasks/Task';
import { askIfOnline } from '#/core/requests/askIfOnline';

/** A breeding as the device knows it, from its list or from the task that asks for the birth, else as the server does. */
export async function findPlan(id: Id, task?: Task): Promise<BreedPlan | undefined> {
  const among = (plans: BreedPlan[] | null | undefined) =>
    Array.isArray(plans) ? labelPlans(plans).find((plan) => String(plan.id) === String(id)) : undefined;
  const kept = among(await getBreederPlans()) ?? among(task?.breed);
  return kept ?? among((await askIfOnline(ScheduleService.getUserPlans)).data);
}
