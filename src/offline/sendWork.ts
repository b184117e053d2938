import { newerWork } from './newerWork';
import type { OFFLINETYPE, OfflineWork } from './OfflineQueueJob';
import { dropJobs } from './queueHistory';
import { queueKinds } from './queueKinds';
import { outcomeOf } from './runJob';
import { unsentJobs } from './unsentJobs';

/** Sends work at once. When the server has accepted it, older work of its kind on that record must not follow. */
export async function sendWork<Type extends OFFLINETYPE>(
  type: Type,
  work: OfflineWork[Type],
  send: (typeof queueKinds)[Type]['send'] = queueKinds[type].send,
) {
  const { replaced, params } = newerWork(await unsentJobs(), type, work);
  const answer = await send(params);
  if (outcomeOf(type, answer) === 'accepted') await dropJobs(replaced);
  return answer;
}
