import { StyleSheet, View } from 'react-native';

import type { Task } from '#/api/tasks/Task';
import { SwipeActionType } from '#/core/enums/recordActions';
import { MenuDotsIcon } from '#/images/icons/MenuDotsIcon';
import { isActionable } from '#/tasks/doing/workOf';
import { isArchived, isClosed } from '#/tasks/taskFacts';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { TaskDisc } from '#/ui/cards/TaskDisc';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { SwipeRow } from '#/ui/lists/SwipeRow';

type TimelineRowProps = {
  task: Task;
  /** The server is asked about the task. */
  isBusy: boolean;
  canEdit: boolean;
  canDelete: boolean;
  onPress: () => void;
  onMenuPress: () => void;
  onEdit: () => void;
  onDelete: () => void;
};

/** A task on the line of time. */
export function TimelineRow({ task, isBusy, canEdit, canDelete, ...on }: TimelineRowProps) {
  const look = isClosed(task) ? styles.closed : isActionable(task) && !isArchived(task) && styles.actionable;
  return (
    <SwipeRow
      rightActions={[
        canEdit && { type: SwipeActionType.Edit, color: palette.primary, onPress: on.onEdit },
        canDelete && { type: SwipeActionType.Delete, onPress: on.onDelete },
      ]}
    >
      <View style={styles.row}>
        <View style={styles.line} />
        <TouchArea disabled={!canEdit} style={styles.task} onPress={on.onPress}>
          <TaskDisc size={40} task={task} />
          <View style={styles.what}>
            <AppText
              fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD}
              numberOfLines={2}
              style={[styles.name, look]}
            >
              {task.name}
            </AppText>
            <AppText style={styles.date}>{task.date}</AppText>
          </View>
        </TouchArea>
        <TouchArea
          accessibilityLabel={`Menu of ${task.name}`}
          disabled={isBusy}
          style={styles.menu}
          onPress={on.onMenuPress}
        >
          {isBusy ? <ProgressIndicator size="small" /> : <MenuDotsIcon color="#727272" />}
        </TouchArea>
      </View>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    backgroundColor: palette.white,
  },
  // It runs through the middle of the icons, from row to row.
  line: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 35,
    width: 2,
    backgroundColor: palette.line,
  },
  task: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 68, paddingVertical: 10 },
  what: { flex: 1, gap: 3 },
  name: { fontSize: 16, lineHeight: 20, color: palette.text },
  actionable: { textDecorationLine: 'underline' },
  closed: { textDecorationLine: 'line-through' },
  date: { fontSize: 13, lineHeight: 17, color: palette.muted },
  menu: { alignItems: 'center', justifyContent: 'center', width: 52, height: 52 },
});
