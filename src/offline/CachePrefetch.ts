import { BreederCategoryService } from '#/api/breeders/BreederCategoryService';
import { BreederService } from '#/api/breeders/BreederService';
import { labelPlans } from '#/api/breeding/labelPlans';
import { LitterService } from '#/api/litters/LitterService';
import * as LocalCache from '#/api/LocalCache';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { Answer } from '#/core/requests/Answer';
import { askIfNew } from '#/core/requests/askIfNew';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { isRefused } from '#/core/requests/refusal';
import { untilLineIsFree } from '#/core/requests/send';
import { storedValues } from '#/core/storage/storedValues';
import { TokenStorage } from '#/core/storage/TokenStorage';

/**
 * Fetches one list for the cache. Fails by itself: the others go on, and the cached list stays. A list as long as the
 * herd names the entries that hold it, and is only read when it isn't the one that they have.
 */
function prefetch<T extends object>(
  request: () => Promise<Answer<T>>,
  write: (data: T) => unknown,
  entries: string[] = [],
) {
  return async () => {
    try {
      const answer = await askIfNew(entries, request, true);
      // A refused list comes as a message in its place, sometimes under a success status.
      if (isRefused(answer) || !answer.data || 'message' in answer.data) return;
      await write(answer.data);
      await Promise.all(entries.map((entry) => storedValues.mark(entry, answer.mark)));
    } catch (error) {
      console.warn('A list was not fetched for later', error);
    }
  };
}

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
 * Fetches all seven, once the account's date format is known: one after the other, and each when the line is free, since
 * nobody waits for them.
 */
export async function prefetchAll(): Promise<void> {
  const run = ++lastRun;
  for (const fetchList of Object.values(CachePrefetch)) {
    await untilLineIsFree();
    // Another account may have signed in meanwhile, or nobody.
    if (run !== lastRun || !(await TokenStorage.getAccessToken())) return;
    if ((await NetworkStatus.isConnected()) === false) return;
    await fetchList();
  }
}
