import type { BreedPlan } from '#/api/breeding/BreedPlan';
import { labelPlans } from '#/api/breeding/labelPlans';
import { getBreederPlans, setBreederPlans } from '#/api/LocalCache';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { ListSource } from '#/core/hooks/useCachedList';
import { askIfOnline } from '#/core/requests/askIfOnline';

/** The breedings that still wait for their litter, earliest first. */
export const planSource: ListSource<undefined, BreedPlan, BreedPlan[]> = {
  read: getBreederPlans,
  ask: () => askIfOnline(ScheduleService.getUserPlans),
  recordOf: (plans) => (Array.isArray(plans) ? labelPlans(plans) : null),
  write: setBreederPlans,
  toRows: labelPlans,
};
