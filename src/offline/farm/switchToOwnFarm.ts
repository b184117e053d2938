import type { Farm } from '#/api/farms/Farm';
import { farmPages } from '#/api/farms/farmPages';
import { FarmService } from '#/api/farms/FarmService';
import { getActiveFarm, getFarmCount, removeFarmCount, setActiveFarm } from '#/api/LocalCache';
import type { Answer } from '#/core/requests/Answer';
import { ownFarmCheck } from '#/core/requests/ownFarmCheck';
import { isRefused } from '#/core/requests/refusal';
import { withRequestOptions } from '#/core/requests/send';
import { resendIfSlow } from '#/core/requests/CachedCheck';
import { isFeatureOn } from '#/core/settings/GlobalSettings';
import { invalidateAll } from '#/core/invalidateAll';
import { isProcessed } from '#/core/requests/isProcessed';
import { leaveLostFarm } from './leaveLostFarm';
import { unsentJobs } from '#/offline/unsentJobs';

/** The app makes these requests by itself, so no alert tells of a lost network. */
const quietly = <T>(ask: () => Promise<Answer<T>>) => withRequestOptions({ isBackground: true }, ask);
const tell = ({ id }: Farm) => quietly(() => FarmService.FarmChangeHandle(id));
const askFarms = () => quietly(() => farmPages.ask(undefined, 1));
const log = (error: unknown) => console.log('The farm is not certain', error);

const isRefusedForGood = (answer: Answer<unknown>) => isRefused(answer) && isProcessed(answer);

/** The server's answer if it was down, otherwise null. */
const failureOf = (answer: Answer<unknown>): Answer<never> | null =>
  isRefused(answer) && !isProcessed(answer) ? { ...answer, ok: false, data: null } : null;

/**
 * Makes this device's farm the server's active one again: the account has only one, and any device that signs in or
 * switches farms changes it. Resolves with the server's answer if it was down, otherwise with null.
 */
export async function switchToOwnFarm(): Promise<Answer<never> | null> {
  const [own, count] = await Promise.all([getActiveFarm(), getFarmCount()]);
  if (count === 0 || (own && count === 1)) {
    // There is no other farm, unless another device has just added one. Requests don't wait for that check.
    lookForOthers(own).catch(log);
    return null;
  }
  if (!own) return takeFarm();
  const answer = await tell(own);
  if (isRefusedForGood(answer)) await leaveLostFarm(own);
  if (count === null) askFarms().catch(log);
  return failureOf(answer);
}

/** Switches the server to this device's farm. Resolves with whether that worked: only then may offline work leave. */
export async function activateOwnFarm(): Promise<boolean> {
  const own = isFeatureOn('farm_management') && (await getActiveFarm());
  if (!own) return true;
  const begun = Date.now();
  const answer = await resendIfSlow(() => tell(own)).catch(() => null);
  if (answer && isRefusedForGood(answer)) void leaveLostFarm(own);
  if (!answer || isRefused(answer)) return false;
  ownFarmCheck.freshAt = begun;
  return true;
}

/** Chooses a farm for this device: one with unsent work, otherwise the first by name. */
async function takeFarm(): Promise<Answer<never> | null> {
  const answer = await askFarms();
  const farms = (!isRefused(answer) && answer.data?.farms?.data) || [];
  const places = new Set((await unsentJobs({ isOnAllFarms: true })).map(({ farm }) => farm?.id));
  const farm = farms.find(({ id }) => places.has(id)) ?? farms[0];
  if (!farm) return failureOf(answer);
  if (farms.length === 1) {
    // It is the active one anyway: nothing has to wait.
    await setActiveFarm(farm);
    tell(farm).catch(log);
    return null;
  }
  const told = await tell(farm);
  if (!isRefused(told)) await setActiveFarm(farm);
  return failureOf(told);
}

async function lookForOthers(own: Farm | null) {
  const farms = (await askFarms()).data?.farms?.data ?? [];
  if (farms.every(({ id }) => id === own?.id)) return;
  await removeFarmCount();
  ownFarmCheck.invalidate();
  invalidateAll();
}
