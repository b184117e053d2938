import { StyleSheet, View } from 'react-native';

import type { TaskNotification } from '#/api/tasks/Task';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { CheckCircle } from '#/ui/cards/CheckCircle';
import { TaskDisc } from '#/ui/cards/TaskDisc';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { isRead } from './useNotifications';

type NotificationRowProps = {
  row: TaskNotification;
  isBusy: boolean;
  onPress: () => void;
  onLongPress: () => void;
  onRead: () => void;
};

/** A task that the user is notified of. What is unread stands out. */
export function NotificationRow({ row, isBusy, onPress, onLongPress, onRead }: NotificationRowProps) {
  const { holderName, name } = row;
  return (
    <View style={styles.row}>
      <TouchArea style={styles.task} onLongPress={onLongPress} onPress={onPress}>
        <TaskDisc isDark size={40} task={row} />
        <AppText style={styles.text}>
          <AppText fontType={isRead(row) ? undefined : ThemeConstants.HELVETICA_BOLD}>
            {holderName ? `${holderName}: ` : name}
          </AppText>
          {Boolean(holderName) && name}
        </AppText>
      </TouchArea>
      <TouchArea
        accessibilityLabel={`Read: ${name}`}
        aria-checked={isRead(row)}
        disabled={isBusy}
        role="checkbox"
        style={styles.read}
        onPress={onRead}
      >
        {isBusy ? <ProgressIndicator size="small" /> : <CheckCircle checked={isRead(row)} />}
      </TouchArea>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
  },
  task: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 64,
    paddingLeft: 16,
    paddingVertical: 10,
  },
  text: { flex: 1, fontSize: 16, lineHeight: 21, color: palette.text },
  read: { alignItems: 'center', justifyContent: 'center', width: 60, height: 64 },
});
