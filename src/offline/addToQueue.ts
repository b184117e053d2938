import { userPattern } from '#/core/dates/userDate';
import { QUEUESTATUSENUM } from '#/core/enums/tasks';
import type { Edit } from '#/core/records/Edit';
import { joinEdits } from '#/core/records/joinEdits';
import { countOfflineAsTold } from '#/core/requests/isOfflineTold';
import { uuid } from '#/core/uuid';
import {
  type HandedOver,
  type HandOver,
  OFFLINETYPE,
  type OfflineQueueJob,
  type Work,
} from './OfflineQueueJob';
import { changeQueueHistory, followersOf, isDone } from './queueHistory';
import { queueKinds } from './queueKinds';
import { isHere, workplaceOfEntry } from './workplace';

/** The answer to work that waits in the queue. It is safe, so the lists that ask next say nothing of the lost connection. */
export function waits(): HandedOver {
  countOfflineAsTold();
  return { status: 202, ok: true, data: null, isWaiting: true };
}

/** Keeps the work of a task for the time when the server can be reached. */
export const addToQueue: HandOver = async (url, type, task, ...work) => {
  if (!task && type !== OFFLINETYPE.LITTERBORN) throw new Error('Only what a task asked for can wait');
  await keepJob(url, type, task, ...work);
  return waits();
};

/** What the user has done, wherever it stands. */
export type Entered<Type extends OFFLINETYPE = OFFLINETYPE> = Pick<OfflineQueueJob<Type>, 'type' | 'params'>;

const recordOf = <Type extends OFFLINETYPE>({ type, params }: Entered<Type>) =>
  String(queueKinds[type].recordOf(params));

/** Whether newer work takes the place of the older. */
export const replaces = (newer: Entered, older: Entered) =>
  (newer.type === older.type || queueKinds[newer.type].replaces?.includes(older.type)) &&
  recordOf(newer) === recordOf(older);

/**
 * Writes work down. What it makes superfluous gives way: the job that it corrects, and the waiting work that it replaces.
 * It takes the first place of its own kind, since what was done on the task afterwards still comes after it.
 */
export async function keepJob<Type extends OFFLINETYPE>(
  ...[url, type, task, params, { corrected, about } = {}]: Work<Type>
) {
  const place = await workplaceOfEntry();
  const job: OfflineQueueJob<Type> = {
    ...{ uuid: uuid(), id: task?.id ?? null, url, type, params, extra: task, about },
    ...{ attempt: 3, status: QUEUESTATUSENUM.PENDING, reason: '', datePattern: userPattern() },
    ...place,
  };
  const replaced: OfflineQueueJob[] = [];
  await changeQueueHistory((jobs) => {
    const isReplaced = (one: OfflineQueueJob) => !isDone(one) && isHere(one, place) && replaces(job, one);
    // The job whose form was open comes first: what the server has of it would otherwise be there twice.
    const opened = jobs.filter((one) => one.uuid === corrected);
    const superfluous = [...new Set([...opened, ...jobs.filter(isReplaced)])];
    // What follows a birth follows nothing else, nor the birth of another doe.
    const isSameBirth = (one: OfflineQueueJob) => type === OFFLINETYPE.LITTERBORN && one.id === job.id;
    const followers = superfluous.flatMap((one) => (isSameBirth(one) ? [] : followersOf(one, jobs)));
    replaced.push(...superfluous, ...followers);
    const ofKind = superfluous.filter((one) => one.type === type);
    // What is done needs no second time: it would undo what was changed since.
    const works = [...ofKind.filter((one) => !isDone(one)), job].map((one): unknown => one.params);
    job.params = works.reduce(joined) as typeof params;
    // The server may have older work, also from while the form was open. Only what was sent then can tell.
    job.sent = ofKind.find(({ sent }) => sent)?.sent as typeof params;
    const former = jobs.find((one) => ofKind.includes(one));
    const withJob = former ? jobs.map((one) => (one === former ? job : one)) : [...jobs, job];
    return withJob.filter((one) => !replaced.includes(one));
  });
  return { job, replaced };
}

/** Of two edits nothing gets lost. All else is entered as a whole. */
function joined(...works: unknown[]): unknown {
  const [older, newer] = works as { edit?: Edit<object> }[];
  return older?.edit && newer?.edit ? { ...newer, edit: joinEdits(older.edit, newer.edit) } : newer;
}
