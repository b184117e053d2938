import { useEffect, useMemo, useRef, useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { holderOf } from '#/api/tasks/holderOf';
import type { Task } from '#/api/tasks/Task';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { useOnScreenFocus } from '#/core/hooks/useOnScreenFocus';
import { useScheduleChange } from '#/core/hooks/useScheduleChange';
import { useToday } from '#/core/hooks/useToday';
import { reloadSchedule } from '#/core/reloadSchedule';
import { sendWork } from '#/offline/sendWork';
import { ActionCreators } from '#/state/ActionCreators';
import { useAppDispatch } from '#/state/store';
import { TaskWorkSheets } from '#/tasks/doing/TaskWorkSheets';
import { useTaskWork } from '#/tasks/doing/useTaskWork';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';
import { YesNoDialog } from '#/ui/dialogs/YesNoDialog';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { forgetTask } from './columnTasks';
import { ColumnTasksDialog, type ShownTasks } from './ColumnTasksDialog';
import { gridColumns } from './gridColumns';
import { gridSource } from './gridSource';
import { GridTable } from './GridTable';
import { weekRows } from './weekRows';

type ScheduleWeekGridTabProps = {
  navigation: AppNavigation;
};

/** What is to be done week by week, for the user and for each breeder and litter. */
export function ScheduleWeekGridTab({ navigation }: ScheduleWeekGridTabProps) {
  const dispatch = useAppDispatch();
  const { record: lists, hasFailed, reload, reloadIfStale } = useCachedRecord(gridSource);
  useScheduleChange(reload);
  useOnScreenFocus(reloadIfStale);
  const today = useToday();
  const askedOn = useRef(today);
  useEffect(() => {
    if (askedOn.current === today) return;
    // Another day may begin another week. What is open over the grid stays.
    askedOn.current = today;
    reload();
  }, [today, reload]);
  const columns = useMemo(() => lists && gridColumns(lists), [lists]);
  const [shown, setShown] = useState<ShownTasks | null>(null);
  /** The doe of a finished or missed breeding: the form for her next one opens. */
  const [doe, setDoe] = useState<Breeder | null>(null);
  const work = useTaskWork({ place: 'week', reload: reloadSchedule, showScheduleModal: setDoe });
  if (work.open && shown) setShown(null);
  const deleting = useConfirmedAction({
    run: (task: Task) => dispatch(ActionCreators.delete_task_db(task, sendWork)),
    onDone({ id }) {
      void forgetTask(id);
      reloadSchedule();
    },
  });

  if (!lists || !columns) {
    return hasFailed ? <LoadFailure what="The schedule" onRetry={reload} /> : <ProgressIndicator />;
  }

  return (
    <>
      {columns.length > 0 ? (
        <GridTable
          columns={columns}
          weeks={weekRows(lists.weeks, today)}
          onColumnPress={(column) => setShown({ column })}
          onEntryPress={(column, entry) => setShown({ column, entry })}
        />
      ) : (
        <NoRecordsView showInfo={false} title="No schedules yet!" />
      )}
      <ColumnTasksDialog
        isAwaited={work.isAwaited}
        shown={shown}
        onClose={() => setShown(null)}
        onDelete={(task) => {
          setShown(null);
          deleting.ask(task);
        }}
        onEdit={(task) => work.perform(task, shown?.column.subjects)}
      />
      <DeleteConfirmationModal
        {...deleting.deletion}
        highlightMessage={deleting.target?.name}
        subject={deleting.target && holderOf(deleting.target)}
      />
      <TaskWorkSheets work={work} />
      <YesNoDialog
        question="Do you want to schedule the next breed for this doe?"
        subject={doe?.name}
        visible={doe !== null}
        onNo={() => setDoe(null)}
        onYes={() => {
          setDoe(null);
          if (doe) navigation.navigate('ScheduleBreed', { doe });
        }}
      />
    </>
  );
}
