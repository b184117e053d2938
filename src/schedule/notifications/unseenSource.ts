import { changeUnseenCount, getUnseenCount, setNotification, setUnseenCount } from '#/api/LocalCache';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { askIfChanged } from '#/core/requests/askIfChanged';
import { isRefused } from '#/core/requests/refusal';
import { storedValues } from '#/core/storage/storedValues';
import { unsentJobs } from '#/offline/unsentJobs';
import { notificationSource } from './notificationSource';

const list = 'notification';

/**
 * How many notifications nobody has seen yet. A large herd has thousands: they are only read when they aren't those
 * that the device has. Offline work changes what is open, so with some waiting they are always read.
 */
export const unseenSource: RecordSource<undefined, number, number | null> = {
  read: getUnseenCount,
  async ask(question) {
    const entries = (await unsentJobs()).length ? [] : [list];
    const answer = await askIfChanged(entries, () => notificationSource.ask(question));
    if (answer.status === 204) return { ...answer, data: await getUnseenCount() };

    const rows = isRefused(answer) || !answer.data ? null : notificationSource.recordOf(answer.data);
    if (!rows) return { ...answer, data: null };
    const unseen = rows.filter(({ seen }) => !seen).length;
    // The mark stands for the count too, which therefore has to be on the device before it.
    await changeUnseenCount(() => unseen);
    void setNotification(rows);
    void storedValues.mark(list, answer.mark);
    return { ...answer, data: unseen };
  },
  recordOf: (unseen) => unseen,
  write: setUnseenCount,
};
