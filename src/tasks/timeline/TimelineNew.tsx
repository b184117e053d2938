import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import type { Task } from '#/api/tasks/Task';
import { useScheduleChange } from '#/core/hooks/useScheduleChange';
import { reloadSchedule } from '#/core/reloadSchedule';
import { useAppSelector } from '#/state/store';
import { TaskWorkSheets } from '#/tasks/doing/TaskWorkSheets';
import { useTaskWork } from '#/tasks/doing/useTaskWork';
import { TaskMenu } from '#/tasks/list/TaskMenu';
import { hasSubject, subjectOf, type TaskRemoval } from '#/tasks/taskFacts';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { palette } from '#/ui/core/palette';
import { HeaderTab } from '#/ui/headers/HeaderTab';
import { PagedList } from '#/ui/lists/PagedList';
import { TaskQuestionDialog } from './TaskQuestionDialog';
import { TimelineRow } from './TimelineRow';
import { useTimeline } from './useTimeline';

type TimelineNewProps = {
  /** Whose tasks are shown: one of the two. */
  breeder?: Breeder;
  litter?: Litter;
  /** Work that a task asked for was done, and shows in the profile. */
  afterWork: () => void;
};

/** The tasks of one breeder or litter, in its profile. */
export function TimelineNew({ breeder, litter, afterWork }: TimelineNewProps) {
  const { scheduleEdit, scheduleDelete } = useAppSelector((state) => state.hideView);
  const timeline = useTimeline(
    breeder ? { of: 'breeder', id: breeder.id } : { of: 'litter', id: litter?.id ?? 0 },
  );
  const { list, view } = timeline;
  useScheduleChange(list.reload);
  const [menuOf, setMenuOf] = useState<Task | null>(null);
  const [question, setQuestion] = useState<TaskRemoval | null>(null);
  const subject = breeder ? { breeder } : { litter };
  const work = useTaskWork({
    place: 'timeline',
    reload: reloadSchedule,
    afterWork(task, dialog) {
      afterWork();
      return dialog === 'breeder weights' ? timeline.turnDone(task) : reloadSchedule();
    },
  });
  /** The profile's record is newer than the one in the task, and of a pair it names the right animal. */
  const perform = (task: Task) => work.perform(task, hasSubject(subjectOf(task)) ? subject : {});

  const rows = (
    <PagedList
      oneColumn
      contentStyle={styles.rows}
      empty="No tasks yet!"
      list={list}
      renderRow={(task) => (
        <TimelineRow
          key={task.id}
          canDelete={scheduleDelete}
          canEdit={scheduleEdit}
          isBusy={timeline.isBusy(task) || work.isAwaited(task)}
          task={task}
          onDelete={() => setQuestion({ task, about: 'delete' })}
          onEdit={() => work.edit(task)}
          onMenuPress={() => setMenuOf(task)}
          onPress={() => perform(task)}
        />
      )}
    />
  );

  return (
    <View style={styles.tab}>
      <HeaderTab
        tabs={(['Active', 'Archived'] as const).map((title) => ({
          title,
          isSelected: title === view,
          screen: rows,
          onPress: () => timeline.setView(title),
        }))}
      />
      {scheduleEdit && !list.isLoading && <QuickActionButton onPress={() => work.create(subject)} />}

      <TaskMenu
        doneWords={{ done: 'Done', undone: 'Undo' }}
        task={menuOf}
        onClose={() => setMenuOf(null)}
        onDelete={(task) => setQuestion({ task, about: 'delete' })}
        onDone={(task) => void timeline.turnDone(task)}
        onEdit={work.edit}
        onPerform={perform}
        onUnarchive={(task) => setQuestion({ task, about: 'unarchive' })}
      />
      <TaskQuestionDialog
        question={question}
        onClose={() => setQuestion(null)}
        onYes={({ task, about }) =>
          about === 'delete' ? timeline.deleteTask(task) : timeline.unarchive(task)
        }
      />
      <TaskWorkSheets work={work} />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, backgroundColor: palette.white },
  rows: { paddingTop: 4 },
});
