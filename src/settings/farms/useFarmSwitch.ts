import { useState } from 'react';

import type { Farm } from '#/api/farms/Farm';
import { FarmService } from '#/api/farms/FarmService';
import { forgetFarmRecords, removeActiveFarm, setActiveFarm } from '#/api/LocalCache';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { restartOtherTabs } from '#/platform/acrossTabs';
import { leaveOldRecords } from '#/platform/restart';
import { settleWork } from '#/state/session/settleWork';
import { store } from '#/state/store';
import { TaskActions } from '#/state/tasks/TaskActions';

/** Makes another farm the one that the app shows, after a confirmation: `FarmSwitchDialog` draws it. */
export function useFarmSwitch() {
  const [farm, setFarm] = useState<Farm | null>(null);
  const [isSwitching, setSwitching] = useState(false);

  async function confirm() {
    if (!farm) return;
    setSwitching(true);
    if (!(await settleWork('farm'))) {
      setSwitching(false);
      setFarm(null);
      return;
    }
    const answer = await FarmService.FarmChangeHandle(farm.id).catch(() => null);
    setSwitching(false);
    setFarm(null);
    if (answer && isRefused(answer)) return alertRefusal(answer);
    if (answer) {
      await forgetFarmRecords();
      store.dispatch(TaskActions.reset_tasks());
      AppEventBus.publish(EventSubscription.ScheduleEvents, { type: 'active' });
      AppAlert.show('Success', 'App will be Restarting...');
      await setActiveFarm(farm);
      AppEventBus.publish(EventSubscription.RefreshFrams);
    }
    // Nobody knows on which farm the server is: the next start chooses one, and no work is sent until then.
    else await removeActiveFarm();
    restartOtherTabs();
    await leaveOldRecords();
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
