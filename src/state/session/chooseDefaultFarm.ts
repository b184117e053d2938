import { FarmService } from '#/api/farms/FarmService';
import { getActiveFarm, setActiveFarm } from '#/api/LocalCache';
import { AppEventBus, EventSubscription } from '#/core/events';
import { isRefused } from '#/core/requests/refusal';
import { unsentJobs } from '#/offline/unsentJobs';
import type { Account } from '#/state/session/account';

const firstByName = { page: 1, perPage: 10, order: 'name|asc', searchQuery: '' };

/**
 * Makes the account's first farm by name the active one, where the account manages farms: or that on which unsent work
 * waits. Failures are only logged.
 */
export async function chooseDefaultFarm(account: Account, { onlyIfNone }: { onlyIfNone: boolean }) {
  const managesFarms = account.features?.some(
    ({ key, status }) => key === 'farm_management' && status === 'active',
  );
  if (!managesFarms) return;
  try {
    const own = onlyIfNone ? await getActiveFarm() : null;
    if (own) {
      // Another device may have moved the account to another farm since.
      if (!isRefused(await FarmService.FarmChangeHandle(own.id)))
        AppEventBus.publish(EventSubscription.RefreshDashboard);
      return;
    }
    const farms = (await FarmService.getFarms(firstByName)).data?.farms?.data ?? [];
    const [waiting] = await unsentJobs({ isOnAllFarms: true });
    const farm = farms.find(({ id }) => id === waiting?.farm?.id) ?? farms[0];
    if (!farm || isRefused(await FarmService.FarmChangeHandle(farm.id))) return;
    await setActiveFarm(farm);
    // The home screen may have been told of the farm that was active until now.
    AppEventBus.publish(EventSubscription.RefreshDashboard);
  } catch (error) {
    console.log('No default farm was chosen', error);
  }
}
