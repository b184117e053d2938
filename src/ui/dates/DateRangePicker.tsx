import { useState } from 'react';
import { Keyboard, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppCustomAlert } from '#/core/alerts';
import { today } from '#/core/dates/days';
import { monthName } from '#/core/dates/months';
import { isoDay, readIsoDay, userDate } from '#/core/dates/userDate';
import { refreshFormats } from '#/core/settings/formats';
import { CalendarIcon } from '#/images/icons/CalendarIcon';
import { PickerButton, type PickerButtonProps } from '#/ui/buttons/PickerButton';
import { FormButton } from '#/ui/buttons/FormButton';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { MonthCalendar } from './MonthCalendar';
import { markOf, noPeriod, type Period, tapDay } from './period';

type DateRangePickerProps = Pick<
  PickerButtonProps,
  | 'title'
  | 'isDisabled'
  | 'isNew'
  | 'hideBorder'
  | 'containerStyle'
  | 'titleStyle'
  | 'titleColor'
  | 'showArrow'
  | 'showCalendar'
> & {
  /** "YYYY-MM-DD", or an empty text. */
  fromDate?: string;
  toDate?: string;
  /** Gets the days as "YYYY-MM-DD", or as empty texts where none was picked. One day alone is both. */
  onChange?: (from: string, to: string) => void;
  /** Either one asks for the look of a form's field. */
  isForm?: boolean;
  isTextInput?: boolean;
  style?: StyleProp<ViewStyle>;
  styleIcon?: StyleProp<ViewStyle>;
};

/** A period of days: a form's field or a small calendar with its dates, and the sheet that asks for them. */
export function DateRangePicker({
  fromDate,
  toDate,
  onChange,
  isForm,
  isTextInput,
  style,
  styleIcon,
  ...field
}: DateRangePickerProps) {
  const { title, isDisabled = false, showArrow = false, showCalendar = false, containerStyle } = field;
  const [isOpen, setOpen] = useState(false);
  const [month, setMonth] = useState(today);
  const given: Period = { first: readIsoDay(fromDate), last: readIsoDay(toDate) };
  /** What is marked in the open sheet. Only "Save" makes it the period. */
  const [picked, setPicked] = useState(noPeriod);
  /** Whether the user chose the period here. An earlier one isn't marked in the sheet: "Save" alone clears it. */
  const [isOwn, setOwn] = useState(false);
  const [from, to] = [userDate(given.first), userDate(given.last)];

  function open() {
    Keyboard.dismiss();
    if (isDisabled) return;
    // The server gets the period in the account's date format, which another device may have changed.
    void refreshFormats();
    setMonth(today());
    setPicked(isOwn ? given : noPeriod);
    setOpen(true);
  }

  function tap(day: Date) {
    const next = tapDay(picked, day);
    if (next) setPicked(next);
    else AppCustomAlert.show(undefined, 'Select an upcoming date!');
  }

  function save() {
    setOpen(false);
    setOwn(true);
    onChange?.(isoDay(picked.first), isoDay(picked.last ?? picked.first));
  }

  return (
    <View style={style}>
      {isForm || isTextInput ? (
        <PickerButton
          {...field}
          containerStyle={[containerStyle, Boolean(style) && styles.spaced]}
          showArrow={showArrow}
          showCalendar={showCalendar}
          value={from && `${from} - ${to}`}
          onPress={open}
        />
      ) : (
        <TouchArea
          accessibilityLabel={[sheetTitle(title), from, to].filter(Boolean).join(', ')}
          style={[styles.compact, styleIcon]}
          onPress={open}
        >
          <CalendarIcon color={palette.link} size={16} />
          {Boolean(from) && <AppText style={styles.link}>{from}</AppText>}
          {Boolean(from && to) && <AppText style={styles.link}>-</AppText>}
          {Boolean(to) && <AppText style={styles.link}>{to}</AppText>}
        </TouchArea>
      )}
      <BottomSheet
        backdropCloses={false}
        right={{ text: 'Cancel', onPress: () => setOpen(false) }}
        title={sheetTitle(title)}
        visible={isOpen}
        onClose={() => setOpen(false)}
      >
        <ScrollView style={styles.sheet}>
          <MonthCalendar
            header={
              <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.month}>
                {`${monthName(month)} ${month.getFullYear()}`}
              </AppText>
            }
            markOf={(day) => markOf(picked, day)}
            month={month}
            onDayPress={tap}
            onMonthChange={setMonth}
          />
          <View aria-live="polite">
            <AppText style={styles.chosen}>
              {picked.first && `From ${userDate(picked.first)}`}
              {picked.last && ` To ${userDate(picked.last)}`}
            </AppText>
          </View>
          <FormButton style={styles.save} title="Save" onPress={save} />
        </ScrollView>
      </BottomSheet>
    </View>
  );
}

const sheetTitle = (title = '') => `${title} Date Range`.trim();

const styles = StyleSheet.create({
  spaced: { marginTop: 7 },
  compact: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 32 },
  link: { fontSize: 14, color: palette.link },
  sheet: { flexGrow: 0, backgroundColor: palette.white },
  month: { fontSize: 16, color: palette.text },
  chosen: {
    height: 24,
    fontSize: 15,
    lineHeight: 24,
    color: palette.text,
    textAlign: 'center',
  },
  save: { margin: 16 },
});
