/*
 * Puts a header with back and calendar buttons over a report, and a line with the chosen days
 * beneath it. The range belongs to the caller: both the sheet and the clear button report a new
 * one through onRangeChange, and the line follows from the range that comes back. The one state
 * kept here is whether the sheet is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackArrowIcon } from '#/images/icons/BackArrowIcon';
import { CalendarIcon } from '#/images/icons/CalendarIcon';
import { AppIcon } from '#/ui/core/AppIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { IconHeader } from '#/ui/headers/IconHeader';

import { DateRangeSheet } from './DateRangeSheet';
import { noRange, rangeText, type ReportRange } from './reportRange';

type ReportHeaderProps = {
  title: string;
  range: ReportRange;
  /**
   * Gets the picked range from the sheet, or noRange when the dates are cleared.
   */
  onRangeChange: (range: ReportRange) => void;
  onBack: () => void;
};

/** The top of a report: its title, and the days it covers. */
export function ReportHeader({ title, range, onRangeChange, onBack }: ReportHeaderProps) {
  const [isOpen, setOpen] = useState(false);
  // Empty without a first day, and then the whole line is left out, along with its clear button.
  // From 2026-03-01 to 2026-03-09 it reads "From 01/03/2026 To 09/03/2026" in the format
  // DD/MM/YYYY.
  const text = rangeText(range);
  return (
    <>
      <IconHeader
        leftIcon={<BackArrowIcon />}
        leftIconPress={onBack}
        leftIconText="Back"
        rightIcon1={<CalendarIcon color={palette.white} size={20} />}
        rightIconLabel1="Date range"
        rightIconPress1={() => setOpen(true)}
        title={title}
      />
      {!!text && (
        <View style={styles.range}>
          <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_MEDIUM} style={styles.text}>
            {text}
          </AppText>
          <TouchArea
            accessibilityLabel="Clear dates"
            style={styles.clear}
            onPress={() => onRangeChange(noRange)}
          >
            <AppIcon color={palette.faint} name="times-circle" size={20} />
          </TouchArea>
        </View>
      )}
      <DateRangeSheet
        range={range}
        visible={isOpen}
        onChange={onRangeChange}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

/**
 * The clear button measures 44 by 44 around an icon of 20, which makes it easier to hit.
 */
const styles = StyleSheet.create({
  range: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
  text: { fontSize: 15, color: palette.text },
  clear: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});
