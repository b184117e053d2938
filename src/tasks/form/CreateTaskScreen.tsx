import { StyleSheet, View } from 'react-native';

import { IconBadge } from '#/ui/buttons/IconBadge';
import { AppText } from '#/ui/core/AppText';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { TaskIcons } from '#/ui/tables/taskIcons';
import { newTaskOfScreen } from './taskEntry';
import { useTaskFields } from './useTaskFields';
import { useTaskForm } from './useTaskForm';

const host = { start: { icon: TaskIcons[0]?.style }, recordOf: newTaskOfScreen, event: 'all' } as const;

/** Creates a task from the dashboard. */
export function CreateTaskScreen({ navigation, route }: ScreenProps<'CreateTask'>) {
  const form = useTaskForm({ afterSave: route.params?.afterSave, closeModal: navigation.goBack }, host);
  const { entry, change, isSaving, save } = form;
  const fields = useTaskFields(form, { hasHelp: false });
  return (
    <MasterView>
      <FormFrame
        savesBelow
        as="screen"
        closing="Cancel"
        save={{ isSaving, onPress: save }}
        title="Create Task"
        onClose={navigation.goBack}
      >
        {fields.type}
        {fields.subject}
        {fields.name}
        {fields.date}
        {fields.recurring}
        {fields.notes}
        <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.heading}>
          Icon
        </AppText>
        <View accessibilityLabel="Icon" role="radiogroup" style={styles.icons}>
          {TaskIcons.map(({ style, type, icon, color }) => (
            <TouchArea
              key={type}
              accessibilityLabel={icon}
              aria-checked={style === entry.icon}
              role="radio"
              style={[styles.icon, style === entry.icon && styles.chosen]}
              onPress={() => change({ icon: style })}
            >
              <IconBadge color={color} icon={icon} iconSize={18} size={40} />
            </TouchArea>
          ))}
        </View>
        {fields.choosers}
      </FormFrame>
    </MasterView>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 20, marginBottom: 8, fontSize: 16, color: palette.text },
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  icon: { padding: 3, borderWidth: 2, borderColor: 'transparent', borderRadius: 25 },
  chosen: { borderColor: palette.primary },
});
