import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { ScheduleWeekEntry } from '#/api/tasks/ScheduleWeekEntry';
import type { Task } from '#/api/tasks/Task';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { useAppSelector } from '#/state/store';
import { TaskLine } from '#/tasks/TaskLine';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { DialogFrame } from '#/ui/dialogs/DialogFrame';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';

import { columnTasks } from './columnTasks';
import type { ScheduleColumn } from './gridColumns';
import { SubjectSign } from './SubjectSign';

/** A column, or one week of it. */
export type ShownTasks = { column: ScheduleColumn; entry?: ScheduleWeekEntry };

type TaskSteps = {
  /** The server has yet to say what the task needs. */
  isAwaited: (task: Task) => boolean;
  onEdit: (task: Task) => void;
  onDelete: (task: Task) => void;
};

type ColumnTasksDialogProps = TaskSteps & { shown: ShownTasks | null; onClose: () => void };

/** The tasks behind a sign or a head of the week grid. */
export function ColumnTasksDialog({ shown, onClose, ...steps }: ColumnTasksDialogProps) {
  return (
    <DialogFrame
      autoDismiss
      header="none"
      title={shown ? titleOf(shown) : undefined}
      visible={shown !== null}
      onRequestClose={onClose}
    >
      {shown && <Content {...steps} shown={shown} />}
    </DialogFrame>
  );
}

function titleOf({ column: { type, name }, entry }: ShownTasks) {
  if (type === 'general') return entry ? 'General' : 'All General Tasks';
  if (entry || type === 'litter') return name;
  return `All Tasks for Breeder ${name}`;
}

function Content({ shown, isAwaited, onEdit, onDelete }: TaskSteps & { shown: ShownTasks }) {
  const { column, entry } = shown;
  const { scheduleEdit, scheduleDelete } = useAppSelector((state) => state.hideView);
  const { height } = useWindowDimensions();
  const {
    record: tasks,
    isLoading,
    hasFailed,
    reload,
  } = useCachedRecord(columnTasks, {
    id: column.id,
    type: column.type,
    entry,
  });
  return (
    <>
      <View style={styles.head}>
        <SubjectSign column={column} litter="Litter" size={64} />
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.title}>
          {titleOf(shown)}
        </AppText>
      </View>
      {isLoading && <ProgressIndicator style={styles.spinner} />}
      <ScrollView style={{ maxHeight: height - 200 }}>
        {tasks?.map((task, index) => (
          <View key={task.id} style={index > 0 && styles.parted}>
            <TaskLine
              isBusy={isAwaited(task)}
              task={task}
              onDelete={scheduleDelete ? () => onDelete(task) : undefined}
              onEdit={scheduleEdit ? () => onEdit(task) : undefined}
            />
          </View>
        ))}
        {tasks?.length === 0 && <NoRecordsView showInfo={false} title="No tasks yet!" />}
        {!tasks && hasFailed && <LoadFailure what="The tasks" onRetry={reload} />}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
  },
  title: { fontSize: 18, lineHeight: 23, textAlign: 'center', color: palette.text },
  spinner: { flexGrow: 0, flexBasis: 100 },
  parted: { borderTopWidth: 1, borderTopColor: palette.line },
});
