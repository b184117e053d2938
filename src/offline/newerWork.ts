import { OFFLINETYPE, type OfflineQueueJob, type OfflineWork } from './OfflineQueueJob';
import { queueKinds } from './queueKinds';

/** What a deleted task needs no more. A birth that it asked for is still to be reported. */
const ofTaskItself: readonly OFFLINETYPE[] = [OFFLINETYPE.EDIT, OFFLINETYPE.TASKDONE, OFFLINETYPE.TASKDELETE];

const recordOf = <Type extends OFFLINETYPE>({
  type,
  params,
}: Pick<OfflineQueueJob<Type>, 'type' | 'params'>) => String(queueKinds[type].recordOf(params));

/**
 * Which unsent jobs newer work makes superfluous, those of its kind on the same record, and what it has to take along
 * from them.
 */
export function newerWork<Type extends OFFLINETYPE>(
  unsent: readonly OfflineQueueJob[],
  type: Type,
  params: OfflineWork[Type],
) {
  const kinds = type === OFFLINETYPE.TASKDELETE ? ofTaskItself : [type];
  const replaced = unsent.filter(
    (job) => kinds.includes(job.type) && recordOf(job) === recordOf({ type, params }),
  );
  const older = replaced.find((job): job is OfflineQueueJob<Type> => job.type === type);
  const { join } = queueKinds[type];
  return { replaced, older, params: older && join ? join(older.params, params) : params };
}
