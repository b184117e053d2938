/*
 * Puts two filters, a cause and a range of days, above a table of deaths. The filter lives with
 * the caller: each change hands up a whole new DeathFilter, copied from the present one with only
 * the changed part replaced. The one state kept here is whether the sheet with the causes is open.
 * The remaining props go on to ReportTable untouched.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DeathReasonPicker } from '#/kits/deaths/DeathReasonPicker';
import { pickedRange } from '#/reports/range/reportRange';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { palette } from '#/ui/core/palette';
import { DateRangePicker } from '#/ui/dates/DateRangePicker';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { ReportTable, type ReportTableProps } from './ReportTable';
import type { DeathFilter } from './useMortality';

/**
 * Builds on the table's own props, so that the columns and the rows are bound to the same Row.
 */
type DeathSectionProps<Row> = ReportTableProps<Row> & {
  filter: DeathFilter;
  onFilter: (filter: DeathFilter) => void;
};

/** Deaths, by their cause and by the days on which they happened. */
export function DeathSection<Row extends { id: number }>({
  filter,
  onFilter,
  ...table
}: DeathSectionProps<Row>) {
  const [isChoosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  // An empty cause from the picker is ignored, and the filter keeps the one it had. The picker
  // also gets the means to close the sheet it stands in.
  return (
    <View style={styles.section}>
      <View style={styles.filters}>
        <View style={styles.field}>
          <PickerButton
            downArrowIcon
            title="Cause of death"
            value={filter.cause}
            onPress={() => setChoosing(true)}
          />
        </View>
        <View style={styles.range}>
          <DateRangePicker
            isForm
            fromDate={filter.from}
            title="Date Range"
            toDate={filter.to}
            onChange={(from, to) => onFilter({ ...filter, ...pickedRange(from, to) })}
          />
        </View>
      </View>
      <ReportTable {...table} />
      <BottomSheet backdropCloses={false} height={0.85} visible={isChoosing} onClose={close}>
        <DeathReasonPicker
          afterSave={(cause) => cause && onFilter({ ...filter, cause })}
          closeModal={close}
          selectedReason={filter.cause}
        />
      </BottomSheet>
    </View>
  );
}

/**
 * The bases of 135 and 195, the gap of 16 and the padding of 16 on either side add up to 378; on a
 * narrower screen the range moves to a second line. Spare width is shared 1 to 1.5.
 */
const styles = StyleSheet.create({
  section: { flex: 1, backgroundColor: palette.white },
  // Below each other on a small phone.
  filters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 16,
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
  field: { flexGrow: 1, flexBasis: 135 },
  range: { flexGrow: 1.5, flexBasis: 195 },
});
