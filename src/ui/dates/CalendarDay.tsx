import { StyleSheet, View } from 'react-native';

import { isoDay } from '#/core/dates/userDate';
import { monthName } from '#/core/dates/months';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

/** A day on its own, or its place in a band of days. */
export type DayMark = 'single' | 'start' | 'between' | 'end';

type CalendarDayProps = {
  day: Date;
  mark?: DayMark;
  isDisabled?: boolean;
  onPress: () => void;
};

export function CalendarDay({ day, mark, isDisabled = false, onPress }: CalendarDayProps) {
  const isFilled = mark !== undefined && mark !== 'between';
  const isToday = isoDay(day) === isoDay(new Date());
  return (
    <TouchArea
      accessibilityLabel={`${monthName(day)} ${day.getDate()}, ${day.getFullYear()}`}
      aria-selected={mark !== undefined}
      disabled={isDisabled}
      style={styles.day}
      onPress={onPress}
    >
      {mark !== undefined && mark !== 'single' && (
        <View
          style={[styles.band, mark === 'start' && styles.fromHere, mark === 'end' && styles.untilHere]}
        />
      )}
      <View style={[styles.disc, isFilled && styles.filled]}>
        <AppText
          fontType={isFilled || isToday ? ThemeConstants.HELVETICA_BOLD : undefined}
          style={[
            styles.number,
            isToday && styles.today,
            mark === 'between' && styles.between,
            isFilled && styles.white,
            isDisabled && !isFilled && styles.disabled,
          ]}
        >
          {day.getDate()}
        </AppText>
      </View>
    </TouchArea>
  );
}

const green = palette.accent;

const styles = StyleSheet.create({
  day: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 44 },
  band: {
    position: 'absolute',
    top: 4,
    bottom: 4,
    left: 0,
    right: 0,
    backgroundColor: 'rgba(0, 166, 91, 0.3)',
  },
  fromHere: { left: '50%' },
  between: { color: '#6d6d6d' },
  untilHere: { right: '50%' },
  disc: { alignItems: 'center', justifyContent: 'center', width: 36, height: 36, borderRadius: 18 },
  filled: { backgroundColor: green },
  number: { fontSize: 16, color: palette.text },
  today: { color: green },
  white: { color: palette.white },
  disabled: { color: palette.firmLine },
});
