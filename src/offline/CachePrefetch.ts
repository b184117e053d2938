import { BreederCategoryService } from '#/api/breeders/BreederCategoryService';
import { BreederService } from '#/api/breeders/BreederService';
import { labelPlans } from '#/api/breeding/labelPlans';
import { LitterService } from '#/api/litters/LitterService';
import * as LocalCache from '#/api/LocalCache';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { prefetch } from '#/core/requests/prefetch';
import { untilNetworkIdle } from '#/core/requests/send';
import { TokenStorage } from '#/core/storage/TokenStorage';

/** The lists that screens and pickers paint first, and that work without a network. */
export const CachePrefetch = {
  fetch_breeder_list: prefetch(() => BreederService.getBreederList(), LocalCache.setBreedersList, [
    'breeders',
  ]),
  fetch_litter_list: prefetch(() => LitterService.getLittersList(), LocalCache.setLittersList, ['littters']),
  fetch_breed_Buck_Doe: prefetch(
    ScheduleService.getBreedersForPlans,
    (breeders) =>
      Promise.all([
        LocalCache.setBreedersForPlan(breeders),
        LocalCache.setBreedersBuck(breeders.bucks),
        LocalCache.setBreedersDoe(breeders.does),
      ]),
    ['breeders_for_plan', 'bucks', 'does'],
  ),
  fetch_breedChain: prefetch(() => ScheduleService.getBreedChain(), LocalCache.setBreedChain),
  fetch_breeders_paln: prefetch(ScheduleService.getUserPlans, (plans) =>
    LocalCache.setBreederPlans(labelPlans(plans)),
  ),
  fetch_litter_chain: prefetch(ScheduleService.getLitterChain, LocalCache.setLitterChain),
  fetch_breeder_category: prefetch(
    BreederCategoryService.getBreederCategories,
    LocalCache.setBreederCategories,
  ),
};

let lastRun = 0;

/**
 * Fetches all seven lists one by one, each while no other request is under way, because nobody waits for them. Call it
 * once the account's date format is known.
 */
export async function prefetchAll(): Promise<void> {
  const run = ++lastRun;
  for (const fetchList of Object.values(CachePrefetch)) {
    await untilNetworkIdle();
    // A newer call may have taken over, or the user may have signed out.
    if (run !== lastRun || !(await TokenStorage.getAccessToken())) return;
    if ((await NetworkStatus.isConnected()) === false) return;
    await fetchList();
  }
}
