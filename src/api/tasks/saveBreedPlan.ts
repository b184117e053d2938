import type { BreedPlan, BreedPlanBody } from '#/api/breeding/BreedPlan';
import type { Id } from '#/api/records';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { ScheduleService } from './ScheduleService';

/** Saves a change of a breeding plan, which `change` makes of the plan that the server has now. */
export const saveBreedPlan = (id: Id, change: (newest: BreedPlan) => BreedPlanBody) =>
  readModifyWrite(
    {
      record: `plan ${id}`,
      ask: () => ScheduleService.getBreedPlan({ id }),
      send: ScheduleService.updateBreedPlan,
    },
    (newest) => ({ ...change(newest), id }),
  );
