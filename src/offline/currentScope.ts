import { getActiveFarm, getSettings } from '#/api/LocalCache';
import { TokenStorage } from '#/core/storage/TokenStorage';
import type { OfflineQueueJob, JobScope } from './OfflineQueueJob';

let last: JobScope = { owner: 0, farm: null };

/** The signed-in account and its active farm; null when nobody is signed in. */
export async function currentScope(): Promise<JobScope | null> {
  const [token, settings, farm] = await Promise.all([
    TokenStorage.getAccessToken(),
    getSettings(),
    getActiveFarm(),
  ]);
  if (!token || !settings?.user) return null;
  return (last = { owner: settings.user.id, farm: farm && { id: farm.id, name: farm.name } });
}

/** The account and farm of new work. While a session ends, that is still the account that leaves. */
export const scopeOfEntry = async () => (await currentScope()) ?? last;

/** Jobs of earlier versions name no owner. They are this account's: `clearStorage` adds the owner when one leaves. */
export const isOwn = (job: OfflineQueueJob, { owner }: JobScope) => (job.owner ?? owner) === owner;

/** Jobs without a farm come from an account that had no more than one. */
export const isHere = (job: OfflineQueueJob, place: JobScope) =>
  isOwn(job, place) && (!job.farm || job.farm.id === place.farm?.id);
