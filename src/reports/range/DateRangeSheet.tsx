/*
 * Lets the user pick a report's days in a bottom sheet. The picker starts from the range in force,
 * and its choice goes through takeRange before it reaches the caller. The back button and the
 * backdrop are switched off as ways to close, which leaves Cancel and a finished choice.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from '#/ui/core/palette';
import { DateRangePicker } from '#/ui/dates/DateRangePicker';
import { BottomSheet } from '#/ui/sheets/BottomSheet';

import type { ReportRange } from './reportRange';
import { takeRange } from './takeRange';

type DateRangeSheetProps = {
  visible: boolean;
  range: ReportRange;
  onChange: (range: ReportRange) => void;
  onClose: () => void;
};

/** Asks for the days that a report covers. */
export function DateRangeSheet({ visible, range, onChange, onClose }: DateRangeSheetProps) {
  return (
    <BottomSheet
      backCloses={false}
      backdropCloses={false}
      right={{ text: 'Cancel', onPress: onClose }}
      title="Report Date Range"
      visible={visible}
      onClose={onClose}
    >
      <View style={styles.body}>
        <DateRangePicker
          isForm
          showCalendar
          fromDate={range.from}
          title="Select Date Range"
          toDate={range.to}
          onChange={(from, to) => {
            // Closes the sheet before the choice is judged, so it's gone in both outcomes, also
            // when a missing day leads to an alert and onChange isn't called.
            onClose();
            takeRange(from, to, onChange);
          }}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { padding: 16, paddingBottom: 32, backgroundColor: palette.white },
});
