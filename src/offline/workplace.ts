import { getActiveFarm, getSettings } from '#/api/LocalCache';
import { TokenStorage } from '#/core/storage/TokenStorage';
import type { OfflineQueueJob, Workplace } from './OfflineQueueJob';

let last: Workplace = { owner: 0, farm: null };

/** Who is signed in, and on which farm; null while it is nobody. */
export async function workplace(): Promise<Workplace | null> {
  const [token, settings, farm] = await Promise.all([
    TokenStorage.getAccessToken(),
    getSettings(),
    getActiveFarm(),
  ]);
  if (!token || !settings?.user) return null;
  return (last = { owner: settings.user.id, farm: farm && { id: farm.id, name: farm.name } });
}

/** Whose work it is that was just entered. While a session ends, it still belongs to whoever leaves. */
export const workplaceOfEntry = async () => (await workplace()) ?? last;

/** Jobs of earlier versions name no owner: they are of the account that the device is in since. */
export const isOwn = (job: OfflineQueueJob, { owner }: Workplace) => (job.owner ?? owner) === owner;

/** Work without a farm was done where there was only one. */
export const isHere = (job: OfflineQueueJob, place: Workplace) =>
  isOwn(job, place) && (!job.farm || job.farm.id === place.farm?.id);
