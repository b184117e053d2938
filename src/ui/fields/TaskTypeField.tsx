import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { IconBadge } from '#/ui/buttons/IconBadge';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { FormButton } from '#/ui/buttons/FormButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { CheckCircle } from '#/ui/cards/CheckCircle';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { TaskIconsNew } from '#/ui/tables/taskIcons';

export type TaskTypeRow = (typeof TaskIconsNew)[number];

type TaskTypeFieldProps = {
  chosen: TaskTypeRow | undefined;
  onChange: (row: TaskTypeRow) => void;
  /** A press on the chosen kind takes it back. Without it a kind stays chosen. */
  onClear?: () => void;
  /** How much of the screen the sheet takes. */
  height?: number;
  /** What the field is for, behind its info icon. */
  help?: string;
  /** The kind can only be read. */
  isLocked?: boolean;
  error?: string;
};

/** The kind of work that a task asks for, and the sheet from which it is chosen. */
export function TaskTypeField({
  chosen,
  onChange,
  onClear,
  height = 0.8,
  help,
  isLocked = false,
  error,
}: TaskTypeFieldProps) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <PickerButton
        errorMessage={error}
        helperText={help}
        icon={chosen && <IconBadge color={chosen.color} icon={chosen.icon} iconSize={10} size={20} />}
        infoview={help !== undefined}
        isDisabled={isLocked}
        isError={Boolean(error)}
        title="Task Type"
        value={chosen?.title}
        onPress={() => setOpen(true)}
      />
      <BottomSheet
        height={height}
        right={{ text: 'Close', icon: 'times', onPress: close }}
        title="Select a Task Type"
        visible={isOpen}
        onClose={close}
      >
        <ScrollView role="radiogroup">
          {TaskIconsNew.map((row) => (
            <TouchArea
              key={row.value}
              accessibilityLabel={row.title}
              aria-checked={row === chosen}
              role="radio"
              style={styles.row}
              onPress={() => {
                if (row === chosen && onClear) onClear();
                else onChange(row);
              }}
            >
              <IconBadge color={row.color} icon={row.icon} iconSize={16} size={34} />
              <AppText style={styles.label}>{row.title}</AppText>
              <CheckCircle checked={row === chosen} />
            </TouchArea>
          ))}
        </ScrollView>
        <FormButton style={styles.save} title="Save" onPress={close} />
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 52, paddingHorizontal: 16 },
  label: { flex: 1, fontSize: 16, color: palette.text },
  save: { margin: 16 },
});
