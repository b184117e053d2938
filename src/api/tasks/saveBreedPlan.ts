import type { BreedPlan, BreedPlanBody } from '#/api/breeding/BreedPlan';
import { saveOver } from '#/core/records/saveOver';
import { ScheduleService } from './ScheduleService';

/** Saves a change of a breeding plan, which `change` makes of the plan that the server has now. */
export const saveBreedPlan = (id: BreedPlan['id'], change: (newest: BreedPlan) => BreedPlanBody) =>
  saveOver(
    {
      record: `plan ${id}`,
      ask: () => ScheduleService.getBreedPlan({ id }),
      send: ScheduleService.updateBreedPlan,
    },
    (newest) => ({ ...change(newest), id }),
  );
