import { StyleSheet, View } from 'react-native';

import type { Task } from '#/api/tasks/Task';
import { monthName } from '#/core/dates/months';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { TaskDisc } from '#/ui/cards/TaskDisc';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

export const taskDayHeight = 72;

type TaskDayProps = {
  day: Date;
  isToday: boolean;
  isOfMonth: boolean;
  tasks: readonly Task[];
  /** One of them is about to open. */
  isBusy: boolean;
  onPress: () => void;
};

/** A day of the task calendar: the sign of its only task, or how many there are. */
export function TaskDay({ day, isToday, isOfMonth, tasks, isBusy, onPress }: TaskDayProps) {
  const [task] = tasks;
  const what = tasks.length > 1 ? `${tasks.length} tasks` : (task?.name ?? 'no tasks');
  return (
    <TouchArea
      accessibilityLabel={`${monthName(day)} ${day.getDate()}, ${what}`}
      disabled={!task}
      style={styles.day}
      onPress={onPress}
    >
      <View style={[styles.disc, isToday && styles.today]}>
        <AppText style={[styles.number, !isOfMonth && styles.other, isToday && styles.numberToday]}>
          {day.getDate()}
        </AppText>
      </View>
      <View style={styles.tasks}>
        {isBusy ? (
          <ProgressIndicator size="small" />
        ) : tasks.length > 1 ? (
          <AppText
            fontType={ThemeConstants.HELVETICA_BOLD}
            style={styles.count}
          >{`+${tasks.length}`}</AppText>
        ) : (
          task && <TaskDisc size={24} task={task} />
        )}
      </View>
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  day: { flex: 1, alignItems: 'center', height: taskDayHeight },
  disc: { alignItems: 'center', justifyContent: 'center', width: 42, height: 42, borderRadius: 21 },
  today: { backgroundColor: '#E0F0E9' },
  number: { fontSize: 19, color: palette.text },
  other: { color: palette.line },
  numberToday: { fontSize: 22, color: palette.primary },
  tasks: { alignItems: 'center', justifyContent: 'center', height: 26 },
  count: { fontSize: 16, color: palette.link },
});
