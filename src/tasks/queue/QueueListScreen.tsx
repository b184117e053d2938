import { useCallback, useEffect, useState } from 'react';
import { FlatList } from 'react-native';

import { findLitterOfPlan } from '#/api/litters/findLitterOfPlan';
import { QUEUESTATUSENUM } from '#/core/enums/tasks';
import { AppAlert } from '#/core/alerts';
import { askUser } from '#/core/askUser';
import { EventSubscription } from '#/core/events';
import { reloadSchedule } from '#/core/reloadSchedule';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { isRefused } from '#/core/requests/refusal';
import { requireOnline } from '#/core/requests/requireOnline';
import { jobName, subjectOfJob } from '#/offline/jobName';
import { OFFLINETYPE, type OfflineQueueJob, type JobScope } from '#/offline/OfflineQueueJob';
import { executeQueue } from '#/offline/queue';
import { changeJob, discardJob, hasFailed, isDone } from '#/offline/queueHistory';
import { hasUnansweredJob, ownJobs } from '#/offline/unsentJobs';
import { isHere, currentScope } from '#/offline/currentScope';
import { AppText } from '#/ui/core/AppText';
import { HeaderStyles } from '#/ui/core/HeaderStyles';
import { MasterView } from '#/ui/core/MasterView';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { BackHeader } from '#/ui/headers/BackHeader';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { FormSheet } from '#/ui/sheets/FormSheet';
import { hasForm, QueuedWorkForm } from './QueuedWorkForm';
import { QueueRow } from './QueueRow';

/** Every piece of work taken offline and what became of it. What the server doesn't have can be corrected here. */
export function QueueListScreen({ navigation }: ScreenProps<'QueueList'>) {
  const [jobs, setJobs] = useState<OfflineQueueJob[]>();
  const [place, setPlace] = useState<JobScope | null>(null);
  const [menuOf, setMenuOf] = useState<OfflineQueueJob | null>(null);
  const [opened, setOpened] = useState<OfflineQueueJob | null>(null);

  const load = useCallback(() => {
    void ownJobs().then(setJobs, () => setJobs([]));
    void currentScope().then(setPlace);
  }, []);
  useEffect(load, [load]);
  useAppEvent(EventSubscription.QueueHistory, load);

  /** The farm on which the work was done, while the user is on another one. Only there can it be sent. */
  const otherFarmOf = (job: OfflineQueueJob) => (place && !isHere(job, place) ? job.farm?.name : undefined);
  const reasonOf = (job: OfflineQueueJob) => {
    if (job.reason) return readable(job.reason);
    const farm = !isDone(job) && otherFarmOf(job);
    return farm ? `Belongs to ${farm}` : '-';
  };

  /** The queue itself says nothing of a server that doesn't answer. */
  async function sync() {
    if (!(await requireOnline())) return;
    await executeQueue();
    if (await hasUnansweredJob())
      AppAlert.show(
        'Not sent yet',
        "The server can't take this work right now. It is tried again by itself.",
      );
  }

  async function sendAgain(job: OfflineQueueJob) {
    await changeJob(job, () => ({ attempt: 3, status: QUEUESTATUSENUM.PENDING }));
    await sync();
  }

  async function discard(job: OfflineQueueJob) {
    const isMeant = await askUser('Discard', `${jobName(job)}\n\nWhat was entered is lost.`, 'Discard');
    if (!isMeant) return;
    await discardJob(job);
    // Its task is to be done again.
    reloadSchedule();
  }

  /** The server has it with other entries, which can only be corrected there. */
  async function showLitter({ params, sent = params }: OfflineQueueJob<'Litter Born'>) {
    const answer = await findLitterOfPlan(sent.breedplan).catch(() => null);
    const litter = answer?.data?.litter;
    if (litter) navigation.navigate('LitterProfile', { litterId: litter.id });
    else if (answer && !isRefused(answer))
      AppAlert.show('Not sent yet', "The server doesn't have this litter. You can send it again.");
  }

  return (
    <MasterView>
      <BackHeader
        title="Queue History"
        onBack={navigation.goBack}
        right={
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY} style={HeaderStyles.actionText}>
            Sync Now
          </AppText>
        }
        onRightPress={() => void sync()}
      />
      {jobs?.length === 0 && <NoRecordsView showInfo={false} title="No task in the queue" />}
      {jobs && jobs.length > 0 && (
        <FlatList
          data={jobs}
          keyExtractor={(job) => job.uuid}
          ListHeaderComponent={<QueueRow texts={['Type', 'Status', 'Reason']} isHeading />}
          renderItem={({ item: job }) => (
            <QueueRow
              texts={[
                [job.id ? `${job.type} ${job.id}/${job.attempt}` : job.type, subjectOfJob(job)]
                  .filter(Boolean)
                  .join('\n'),
                job.status,
                reasonOf(job),
              ]}
              isFailed={job.status === QUEUESTATUSENUM.FAILED}
              onPress={isDone(job) ? undefined : () => setMenuOf(job)}
            />
          )}
        />
      )}

      <ActionMenuSheet
        rows={[
          {
            icon: 'edit',
            label: 'Edit',
            hidden: !menuOf || !hasForm(menuOf) || Boolean(otherFarmOf(menuOf)),
            onPress: () => setOpened(menuOf),
          },
          {
            icon: 'sync',
            label: 'Send Again',
            hidden: !menuOf || Boolean(otherFarmOf(menuOf)),
            onPress: () => menuOf && void sendAgain(menuOf),
          },
          {
            icon: 'paw',
            label: 'Show Litter',
            hidden: !menuOf?.sent || !hasFailed(menuOf) || menuOf.type !== OFFLINETYPE.LITTERBORN,
            onPress: () => menuOf && void showLitter(menuOf as OfflineQueueJob<'Litter Born'>),
          },
          { icon: 'trash-alt', label: 'Discard', onPress: () => menuOf && void discard(menuOf) },
        ]}
        subject={menuOf && jobName(menuOf)}
        visible={menuOf !== null}
        onClose={() => setMenuOf(null)}
      />
      <FormSheet
        backdropCloses={false}
        draw={(job, closeModal) => (
          <QueuedWorkForm afterSave={() => void executeQueue()} closeModal={closeModal} job={job} />
        )}
        open={opened}
        onClose={() => setOpened(null)}
      />
    </MasterView>
  );
}

/** A reason is stored as JSON, most often that of one text. */
function readable(reason: string): string {
  const value: unknown = JSON.parse(reason);
  return typeof value === 'string' ? value : reason;
}
