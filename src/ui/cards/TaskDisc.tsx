import { StyleSheet, View } from 'react-native';

import { AppIcon } from '#/ui/core/AppIcon';
import { GetEventIconAndBackground } from '#/ui/tables/GetEventIconAndBackground';

type TaskDiscProps = {
  /** A task, or one of a chain. */
  task: { icon?: string | null } | null | undefined;
  /** The diameter. */
  size: number;
  /** On the grey of plain tasks the sign is black. */
  isDark?: boolean;
};

/** The round sign of a task's kind of work. */
export function TaskDisc({ task, size, isDark = false }: TaskDiscProps) {
  const { icon, color, background } = GetEventIconAndBackground(task, isDark);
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
