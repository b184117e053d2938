import { useState } from 'react';

import { ScheduleService } from '#/api/tasks/ScheduleService';
import { withRequestOptions } from '#/core/requests/send';
import { singleFlight } from '#/core/singleFlight';

/** A litter comes of a breeding: without one that is the first thing to record. */
export function useBirthAction(openLitter: () => void) {
  const [lacksBreeding, setLacksBreeding] = useState(false);
  const [start] = useState(() =>
    singleFlight(async (open: () => void) => {
      try {
        const { data: plans } = await withRequestOptions(
          { isUserAction: true },
          ScheduleService.getUserPlans,
        );
        if (plans === null) return;
        if (Array.isArray(plans) && plans.length > 0) open();
        else setLacksBreeding(true);
      } catch {
        // The user has been told by the client.
      }
    }),
  );
  return { start: () => void start(openLitter), lacksBreeding, dismiss: () => setLacksBreeding(false) };
}
