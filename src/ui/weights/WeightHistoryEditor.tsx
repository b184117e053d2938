import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { dayText } from '#/core/dates/Day';
import { unitLabel } from '#/core/weights/weightUnits';
import { MenuDotsIcon } from '#/images/icons/MenuDotsIcon';
import { FormButton } from '#/ui/buttons/FormButton';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { DayField } from '#/ui/dates/DayField';
import { useEntry } from '#/ui/fields/useEntry';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { PlainWeightInput } from './PlainWeightInput';
import type { useWeightHistory } from './useWeightHistory';
import type { WeightEntry } from './WeightEntry';
import { WeightInput } from './WeightInput';

type WeightHistoryEditorProps = {
  history: Omit<ReturnType<typeof useWeightHistory>, 'submit'> & { submit: () => unknown };
  /** The stored weighings are still loading. What the user adds meanwhile stays in the list. */
  isLoading?: boolean;
  /** Shows the unit beside each weight of the list, for entries whose text doesn't name it. */
  showsUnits?: boolean;
  dateTitle?: string;
  listTitle?: string;
};

/** Where the user weighs an animal, above the list of its weighings. */
export function WeightHistoryEditor({
  history,
  isLoading = false,
  showsUnits = false,
  dateTitle,
  listTitle,
}: WeightHistoryEditorProps) {
  const [open, setOpen] = useState<WeightEntry | null>(null);
  // Watches the list for unsaved entries, because "Add" empties the fields.
  const beginEntry = useEntry(history.entries, 'History');
  // Focuses the field when the user edits an entry, because a long list may have pushed it out of sight.
  const isChanging = history.isEditing && Boolean(history.weight || history.weightInput.lbsValue);
  return (
    <>
      <DayField
        day={history.day}
        title={dateTitle}
        onChange={(day) => {
          beginEntry();
          history.onDayChange(day);
        }}
      />
      {history.isPounds ? (
        <WeightInput key={history.selectedId} {...history.weightInput} autoFocus={isChanging} />
      ) : (
        <PlainWeightInput
          key={history.selectedId}
          autoFocus={isChanging}
          unit={history.unit}
          value={history.weight}
          onChangeText={history.setWeight}
        />
      )}
      <FormButton
        background={palette.warning}
        style={styles.add}
        title={history.isEditing ? 'Update Changes' : 'Add'}
        titleColor={palette.text}
        onPress={() => {
          beginEntry();
          history.submit();
        }}
      />
      {listTitle !== undefined && (
        <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.heading}>
          {listTitle}
        </AppText>
      )}
      <View style={[styles.row, styles.columns]}>
        <AppText style={[styles.date, styles.column]}>Date</AppText>
        <AppText style={[styles.weight, styles.column]}>Weight</AppText>
        <View style={styles.dots} />
      </View>
      {history.entries.map((entry) => (
        <TouchArea key={entry.id} style={styles.row} onPress={() => setOpen(entry)}>
          <AppText style={[styles.date, styles.text]}>{dayText(entry.day)}</AppText>
          <AppText style={[styles.weight, styles.text]}>
            {`${entry.text} ${showsUnits ? unitLabel(entry.weight.unit) : ''}`.trim()}
          </AppText>
          <MenuDotsIcon color="#727272" />
        </TouchArea>
      ))}
      {isLoading && <ProgressIndicator style={styles.loading} />}
      <ActionMenuSheet
        rows={[
          { icon: 'edit', label: 'Edit', onPress: () => open && history.edit(open) },
          {
            icon: 'trash-alt',
            label: 'Delete',
            onPress() {
              beginEntry();
              if (open) history.remove(open);
            },
          },
        ]}
        visible={open !== null}
        onClose={() => setOpen(null)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  add: { marginTop: 20, marginBottom: 14 },
  heading: { marginTop: 14, fontSize: 17, color: palette.text },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: palette.line,
  },
  columns: { minHeight: 36 },
  column: { fontSize: 13, color: palette.muted },
  text: { fontSize: 16, color: palette.text },
  date: { flex: 1 },
  weight: { flex: 1 },
  dots: { width: 24 },
  loading: { height: 96 },
});
