import { userPattern } from '#/core/dates/userDate';
import { QUEUESTATUSENUM } from '#/core/enums/tasks';
import type { Edit } from '#/core/records/Edit';
import { joinEdits } from '#/core/records/joinEdits';
import { muteOfflineAlerts } from '#/core/requests/wasOfflineAlertShown';
import { uuid } from '#/core/uuid';
import { isHere, scopeOfEntry } from './currentScope';
import {
  type SendOrQueueAnswer,
  type SendOrQueue,
  OFFLINETYPE,
  type OfflineQueueJob,
  type Work,
} from './OfflineQueueJob';
import { changeQueueHistory, followersOf, hasFailed, isDone, isEdit } from './queueHistory';
import { queueKinds } from './queueKinds';

/** The answer for queued work. It is safe, so lists that load next don't mention the lost connection. */
export function queuedAnswer(): SendOrQueueAnswer {
  muteOfflineAlerts();
  return { status: 202, ok: true, data: null, isWaiting: true };
}

export const addToQueue: SendOrQueue = async (url, type, task, ...work) => {
  if (!task && type !== OFFLINETYPE.LITTERBORN) throw new Error('Only what a task asked for can wait');
  await storeJob(url, type, task, ...work);
  return queuedAnswer();
};

/** A kind of work with its entries, whether in the queue or not. */
export type Entered<Type extends OFFLINETYPE = OFFLINETYPE> = Pick<OfflineQueueJob<Type>, 'type' | 'params'>;

const recordOf = <Type extends OFFLINETYPE>({ type, params }: Entered<Type>) =>
  String(queueKinds[type].recordOf(params));

/** Whether newer work takes the place of the older. */
export const replaces = (newer: Entered, older: Entered) =>
  (newer.type === older.type || queueKinds[newer.type].replaces?.includes(older.type)) &&
  recordOf(newer) === recordOf(older);

/**
 * Stores work as a job, and removes what it replaces: the job that it corrects, and waiting jobs that it makes
 * superfluous. It takes the place of the first one of its own kind, because later work on the task must stay behind it.
 */
export async function storeJob<Type extends OFFLINETYPE>(
  ...[url, type, task, params, { corrected, about, form } = {}]: Work<Type>
) {
  const place = await scopeOfEntry();
  const job: OfflineQueueJob<Type> = {
    ...{ uuid: uuid(), id: task?.id ?? null, url, type, params, extra: task, about, form },
    ...{ attempt: 3, status: QUEUESTATUSENUM.PENDING, reason: '', datePattern: userPattern() },
    ...place,
  };
  const replaced: OfflineQueueJob[] = [];
  await changeQueueHistory((jobs) => {
    // An edit that another form has given up stays for itself: the user doesn't expect it to be saved with this one.
    const isGivenUp = (one: OfflineQueueJob) =>
      hasFailed(one) && one.type === type && isEdit(one) && one.form !== form;
    const isReplaced = (one: OfflineQueueJob) =>
      !isDone(one) && isHere(one, place) && replaces(job, one) && !isGivenUp(one);
    const isOpened = (one: OfflineQueueJob) => one.uuid === corrected;
    const superfluous = jobs.filter((one) => isOpened(one) || isReplaced(one));
    // A replaced birth takes the job that closes its task along, unless the new job is a birth for the same task.
    const isSameBirth = (one: OfflineQueueJob) => type === OFFLINETYPE.LITTERBORN && one.id === job.id;
    const followers = superfluous.flatMap((one) => (isSameBirth(one) ? [] : followersOf(one, jobs)));
    replaced.push(...jobs.filter((one) => superfluous.includes(one) || followers.includes(one)));
    const ofKind = superfluous.filter((one) => one.type === type);
    const opened = ofKind.filter(isOpened);
    const others = ofKind.filter((one) => !isOpened(one));
    // The form shows the corrected job, so that counts more than newer ones. An edit that the server already has isn't
    // sent again: it would undo later changes.
    const unsent = [...others, ...opened].filter((one) => !isDone(one));
    job.params = joinWork([...unsent.map((one) => one.params), params]) as typeof params;
    // The server may have one of the replaced jobs, most likely the corrected one. It can only be found by what was sent.
    job.sent = [...opened, ...others].find(({ sent }) => sent)?.sent as typeof params;
    const [former] = ofKind;
    const withJob = former ? jobs.map((one) => (one === former ? job : one)) : [...jobs, job];
    return withJob.filter((one) => !replaced.includes(one));
  });
  return { job, replaced };
}

/** Joins edits of one record, oldest first. Of all other work the newest counts. */
export const joinWork = (works: readonly unknown[]) =>
  works.reduce((...[older, newer]) => {
    const [before, after] = [older, newer] as { edit?: Edit<object> }[];
    return before?.edit && after?.edit ? { ...after, edit: joinEdits(before.edit, after.edit) } : newer;
  });
