import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TaskNotification } from '#/api/tasks/Task';
import { useScheduleChange } from '#/core/hooks/useScheduleChange';
import { reloadSchedule } from '#/core/reloadSchedule';
import { TaskWorkSheets } from '#/tasks/doing/TaskWorkSheets';
import { useTaskWork } from '#/tasks/doing/useTaskWork';
import { taskTitle } from '#/tasks/taskTitle';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { PagedList } from '#/ui/lists/PagedList';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { SheetHeader } from '#/ui/sheets/SheetHeader';
import { GetEventIconAndBackground } from '#/ui/tables/GetEventIconAndBackground';
import { NotificationRow } from './NotificationRow';
import { useNotifications } from './useNotifications';

/** What a sheet holds to show the tasks that wait for the user. */
export function NotificationsModal({ closeModal }: { closeModal: () => void }) {
  const notifications = useNotifications();
  const { rows, reload } = notifications;
  useScheduleChange(reload);
  const work = useTaskWork({ place: 'notifications', reload: reloadSchedule });
  const [menuOf, setMenuOf] = useState<TaskNotification | null>(null);
  const onMenuOf = (run: (row: TaskNotification) => unknown) => () => void (menuOf && run(menuOf));
  return (
    <View style={styles.sheet}>
      <SheetHeader left={{ text: 'Cancel', onPress: closeModal }} title="Notifications" />
      <PagedList
        oneColumn
        contentStyle={styles.rows}
        empty="No new notifications!"
        header={
          rows.length > 0 && (
            <View style={styles.banner}>
              <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.count}>
                {`You currently have ${rows.length} tasks`}
              </AppText>
              <AppText style={styles.hint}>Tap on a task to view it’s details</AppText>
            </View>
          )
        }
        list={notifications}
        renderRow={(row) => (
          <NotificationRow
            isBusy={notifications.isBusy(row) || work.isAwaited(row)}
            row={row}
            onLongPress={() => setMenuOf(row)}
            onPress={() => work.perform(row)}
            onRead={() => void notifications.turnRead(row)}
          />
        )}
      />
      <ActionMenuSheet
        rows={[
          { icon: 'pencil-alt', label: 'Edit Task details', onPress: onMenuOf(work.edit) },
          {
            icon: GetEventIconAndBackground(menuOf).icon,
            label: 'Perform task',
            onPress: onMenuOf((row) => work.perform(row)),
          },
          { icon: 'check', label: 'Mark task complete', onPress: onMenuOf(notifications.complete) },
        ]}
        subject={menuOf && taskTitle(menuOf)}
        visible={menuOf !== null}
        onClose={() => setMenuOf(null)}
      />
      <TaskWorkSheets work={work} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: palette.white },
  rows: { paddingTop: 0 },
  banner: { gap: 3, paddingHorizontal: 16, paddingVertical: 14, backgroundColor: '#E0F0E9' },
  count: { fontSize: 16, lineHeight: 21, color: palette.text },
  hint: { fontSize: 13, lineHeight: 17, color: palette.softText },
});
