import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import type { Task } from '#/api/tasks/Task';
import { TaskLine } from '#/tasks/TaskLine';
import { BottomSheet } from '#/ui/sheets/BottomSheet';

type DayTasksSheetProps = {
  /** The sheet is closed without them. */
  tasks: readonly Task[] | null;
  onOpen: (task: Task) => void;
  onClose: () => void;
};

/** The tasks of a day that has several. */
export function DayTasksSheet({ tasks, onOpen, onClose }: DayTasksSheetProps) {
  const { height } = useWindowDimensions();
  return (
    <BottomSheet right={{ text: 'Done', onPress: onClose }} visible={tasks !== null} onClose={onClose}>
      <ScrollView style={{ maxHeight: height - 260 }} contentContainerStyle={styles.rows}>
        {tasks?.map((task) => (
          <TaskLine key={task.id} task={task} onEdit={() => onOpen(task)} />
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  rows: { paddingBottom: 12 },
});
