import { StyleSheet, View } from 'react-native';

import type { Task } from '#/api/tasks/Task';
import { SwipeActionType } from '#/core/enums/recordActions';
import { isActionable } from '#/tasks/doing/workOf';
import { isClosed, subjectOf } from '#/tasks/taskFacts';
import { MenuButton } from '#/ui/buttons/MenuButton';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { CardFrame } from '#/ui/cards/CardFrame';
import { TaskDisc } from '#/ui/cards/TaskDisc';
import { TextBadge } from '#/ui/cards/TextBadge';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { SwipeRow } from '#/ui/lists/SwipeRow';
import { getDurationStatus } from './getDurationStatus';

type TaskCardProps = {
  task: Task;
  today: Date;
  isBusy: boolean;
  /** In the archive a swipe brings the task back. */
  isArchive: boolean;
  canEdit: boolean;
  canDelete: boolean;
  onPress: () => void;
  onMenuPress: () => void;
  onDone: () => void;
  onUnarchive: () => void;
  onEdit: () => void;
  onDelete: () => void;
};

/** A task in a list. Swiped to the right it can be marked as done, to the left edited and deleted. */
export function TaskCard({ task, today, isBusy, isArchive, canEdit, canDelete, ...on }: TaskCardProps) {
  const { breeder, litter } = subjectOf(task);
  const due = getDurationStatus(task.date, today);
  const closed = isClosed(task) && styles.closed;

  const done = isBusy
    ? SwipeActionType.Progress
    : isClosed(task)
      ? SwipeActionType.UnDone
      : SwipeActionType.Done;
  const leftAction = isArchive
    ? { type: SwipeActionType.UnArchive, onPress: on.onUnarchive }
    : { type: done, onPress: on.onDone };
  return (
    <SwipeRow
      leftActions={[canEdit && leftAction]}
      rightActions={[
        canEdit && { type: SwipeActionType.Edit, color: palette.primary, onPress: on.onEdit },
        canDelete && { type: SwipeActionType.Delete, onPress: on.onDelete },
      ]}
    >
      <CardFrame noPadding parentStyle={styles.card} onPress={canEdit ? on.onPress : undefined}>
        <View style={styles.top}>
          <TaskDisc isDark size={42} task={task} />
          <View style={styles.what}>
            <AppText
              fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD}
              numberOfLines={2}
              style={[styles.name, closed || (isActionable(task) && styles.actionable)]}
            >
              {task.name}
            </AppText>
            <AppText style={[styles.date, closed]}>{task.date}</AppText>
          </View>
          {due && <TextBadge {...due} />}
          {isBusy ? (
            <ProgressIndicator size="small" style={styles.menu} />
          ) : (
            <MenuButton of={task.name} color="#727272" style={styles.menu} onPress={on.onMenuPress} />
          )}
        </View>
        <View style={styles.bottom}>
          <AppText numberOfLines={1} style={[styles.whose, closed]}>
            {litter && 'Litter '}
            {(breeder || litter) && (
              <AppText fontType={ThemeConstants.HELVETICA_BOLD}>{`${task.holderName ?? ''} `}</AppText>
            )}
            {task.name}
          </AppText>
          <AppText numberOfLines={1} style={[styles.cage, closed]}>
            <AppText fontType={ThemeConstants.HELVETICA_BOLD}>Cage </AppText>
            {(breeder ?? litter)?.cage || '--'}
          </AppText>
        </View>
      </CardFrame>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 10, marginBottom: 10 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 12, paddingTop: 8 },
  what: { flex: 1, gap: 2 },
  name: { fontSize: 16, lineHeight: 20, color: palette.text },
  actionable: { textDecorationLine: 'underline' },
  closed: { textDecorationLine: 'line-through' },
  date: { fontSize: 13, lineHeight: 17, color: palette.muted },
  menu: { flexGrow: 0, flexBasis: 'auto', width: 44, height: 48, marginLeft: -8 },
  bottom: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: palette.line,
  },
  whose: { flex: 1, fontSize: 13, lineHeight: 17, color: palette.softText },
  cage: { maxWidth: '40%', fontSize: 13, lineHeight: 17, color: palette.softText },
});
