import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ChevronIcon } from '#/images/icons/ChevronIcon';
import { IconBadge } from '#/ui/buttons/IconBadge';
import { RadiusButton } from '#/ui/buttons/RadiusButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { CheckCircle } from '#/ui/lists/CheckCircle';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { FieldHelp } from '#/ui/sheets/FieldHelp';
import { TaskIconsNew } from '#/ui/tables/taskIcons';
import { FieldError } from './FieldError';
import { useEntry } from './useEntry';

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
  const beginEntry = useEntry(chosen);
  const close = () => setOpen(false);
  return (
    <>
      <View style={[styles.field, Boolean(error) && styles.wrong]}>
        <TouchArea
          accessibilityLabel={['Task Type', chosen?.title].filter(Boolean).join(': ')}
          disabled={isLocked}
          style={styles.button}
          onPress={() => setOpen(true)}
        >
          <View style={styles.value}>
            <AppText style={chosen ? styles.caption : styles.placeholder}>Task Type</AppText>
            {chosen && (
              <View style={styles.chosen}>
                <IconBadge color={chosen.color} icon={chosen.icon} iconSize={13} size={26} />
                <AppText style={styles.title}>{chosen.title}</AppText>
              </View>
            )}
          </View>
          {!isLocked && <ChevronIcon direction="right" size={16} />}
        </TouchArea>
        {help !== undefined && <FieldHelp grabBar text={help} title="Task Type" />}
      </View>
      {!!error && <FieldError text={error} />}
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
                beginEntry();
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
        <RadiusButton fontSize={17} height={50} radius={7} style={styles.save} title="Save" onPress={close} />
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
  },
  wrong: { borderBottomColor: palette.danger },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingVertical: 8 },
  value: { flex: 1, gap: 6 },
  caption: { fontSize: 11, color: palette.muted },
  placeholder: { fontSize: 16, color: palette.muted },
  chosen: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { fontSize: 16, color: palette.text },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 52, paddingHorizontal: 16 },
  label: { flex: 1, fontSize: 16, color: palette.text },
  save: { margin: 16 },
});
