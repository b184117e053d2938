import { StyleSheet, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { GetEventIconAndBackground } from '#/ui/tables/GetEventIconAndBackground';

type TaskDiscProps = {
  /** A task, or one of a chain. */
  task: { icon?: string | null } | null | undefined;
  /** Across the disc. */
  size: number;
};

/** The round sign of a task's kind of work. */
export function TaskDisc({ task, size }: TaskDiscProps) {
  const { icon, color, background } = GetEventIconAndBackground(task, true);
  return (
    <View
      style={[
        styles.disc,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: background },
      ]}
    >
      <AppIcon color={color} name={icon} size={Math.round(size * 0.43)} />
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
