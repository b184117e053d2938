import { StyleSheet, View } from 'react-native';

import type { Task } from '#/api/tasks/Task';
import { taskTitle } from '#/tasks/taskTitle';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { TaskDisc } from '#/ui/cards/TaskDisc';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

type TaskLineProps = {
  task: Task;
  /** What the task needs is still on its way. */
  isBusy?: boolean;
  /** Each is left out where the user may not do it. */
  onEdit?: () => void;
  onDelete?: () => void;
};

/** A task in the short list of a day or a week. */
export function TaskLine({ task, isBusy = false, onEdit, onDelete }: TaskLineProps) {
  return (
    <View style={styles.row}>
      <TaskDisc size={36} task={task} />
      <View style={styles.texts}>
        <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.name}>
          {taskTitle(task)}
        </AppText>
        <AppText style={styles.date}>{task.date}</AppText>
      </View>
      {isBusy && <ProgressIndicator size="small" style={styles.button} />}
      {!isBusy && onEdit && (
        <LineButton icon="pencil-alt" label={`Edit ${taskTitle(task)}`} onPress={onEdit} />
      )}
      {onDelete && <LineButton icon="trash-alt" label={`Delete ${taskTitle(task)}`} onPress={onDelete} />}
    </View>
  );
}

function LineButton({ icon, label, onPress }: { icon: string; label: string; onPress: () => void }) {
  return (
    <TouchArea accessibilityLabel={label} style={styles.button} onPress={onPress}>
      <AppIcon color={palette.primary} name={icon} size={17} />
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingLeft: 16,
    paddingRight: 6,
    paddingVertical: 6,
  },
  texts: { flex: 1, gap: 2, marginLeft: 12 },
  name: { fontSize: 16, lineHeight: 20, color: palette.text },
  date: { fontSize: 13, lineHeight: 17, color: palette.muted },
  button: {
    flexGrow: 0,
    flexBasis: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    width: 46,
    height: 48,
  },
});
