import { useState } from 'react';

import type { Farm } from '#/api/farms/Farm';
import { FarmService } from '#/api/farms/FarmService';
import { forgetFarmRecords, setActiveFarm } from '#/api/LocalCache';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { restartApp } from '#/platform/restart';
import { store } from '#/state/store';
import { TaskActions } from '#/state/tasks/TaskActions';

/** Makes another farm the one that the app shows, after a confirmation: `FarmSwitchDialog` draws it. */
export function useFarmSwitch() {
  const [farm, setFarm] = useState<Farm | null>(null);
  const [isSwitching, setSwitching] = useState(false);

  async function confirm() {
    if (!farm) return;
    setSwitching(true);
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
    // Also when no answer came: the server may have switched, and a start finds out.
    await restartApp();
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
