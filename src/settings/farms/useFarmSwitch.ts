import { useState } from 'react';

import { changeFarm } from '#/api/farms/changeFarm';
import type { Farm } from '#/api/farms/Farm';
import { FarmService } from '#/api/farms/FarmService';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { ownFarmCheck } from '#/core/requests/ownFarmCheck';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { restartApp } from '#/platform/restart';
import { flushBeforeLeaving } from '#/state/session/flushBeforeLeaving';
import { store } from '#/state/store';
import { TaskActions } from '#/state/tasks/TaskActions';

/** Makes another farm the one that the app shows, after a confirmation: `FarmSwitchDialog` draws it. */
export function useFarmSwitch() {
  const [farm, setFarm] = useState<Farm | null>(null);
  const [isSwitching, setSwitching] = useState(false);

  async function confirm() {
    if (!farm) return;
    const close = () => {
      setSwitching(false);
      setFarm(null);
    };
    setSwitching(true);
    if (!(await flushBeforeLeaving('farm'))) return close();
    // A question that is still on its way would take the server back to the former farm.
    await ownFarmCheck.untilSettled();
    const answer = await FarmService.FarmChangeHandle(farm.id).catch(() => null);
    if (answer && !isRefused(answer)) {
      store.dispatch(TaskActions.reset_tasks());
      AppEventBus.publish(EventSubscription.ScheduleEvents, { type: 'active' });
      AppEventBus.publish(EventSubscription.RefreshFrams);
      AppAlert.show('Success', 'App will be Restarting...');
      // The question stays in front until the app has gone: what lies behind it is of the former farm.
      return changeFarm(farm);
    }
    // The server may have switched all the same. The next request takes it back to the former farm.
    ownFarmCheck.invalidate();
    close();
    if (answer) alertRefusal(answer);
    else await restartApp();
  }

  return {
    /** Asks whether to switch to this farm. */
    ask(next: Farm) {
      if (next.id) setFarm(next);
      else AppAlert.show('Failed', 'id is not found');
    },
    dialog: { farm, isSwitching, onConfirm: () => void confirm(), onCancel: () => setFarm(null) },
  };
}
