import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { addMonths, monthWeeks, shortDayNames } from '#/core/dates/months';
import { ChevronIcon } from '#/images/icons/ChevronIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { TouchArea } from '#/ui/core/TouchArea';
import { useSwipe } from './useSwipe';

export type MonthFrameProps = {
  /** Any day of the month. */
  month: Date;
  onMonthChange: (month: Date) => void;
  /** What stands between the arrows. */
  header: ReactNode;
  hasWeekdays?: boolean;
  /** A sideways swipe turns the page too. */
  swipes?: boolean;
  dayHeight: number;
  /** Also gets the days of the neighbouring months that fill the first and the last week. */
  drawDay: (day: Date, isOfMonth: boolean) => ReactNode;
};

/** A month in weeks from Sunday on, with the arrows that turn its page. What a day looks like is up to the owner. */
export function MonthFrame({
  month,
  onMonthChange,
  header,
  hasWeekdays = false,
  swipes = false,
  dayHeight,
  drawDay,
}: MonthFrameProps) {
  const turn = (step: 1 | -1) => onMonthChange(addMonths(month, step));
  const swipe = useSwipe(swipes ? turn : undefined);
  return (
    <View {...swipe} style={styles.calendar}>
      <View style={styles.header}>
        <PageArrow direction="left" label="Previous month" onPress={() => turn(-1)} />
        {header}
        <PageArrow direction="right" label="Next month" onPress={() => turn(1)} />
      </View>
      {hasWeekdays && (
        <View style={styles.week}>
          {shortDayNames.map((name) => (
            <AppText key={name} style={styles.weekday}>
              {name}
            </AppText>
          ))}
        </View>
      )}
      {/* Room for six weeks, so that what stands below stays in its place from month to month. */}
      <View style={{ height: 6 * dayHeight }}>
        {monthWeeks(month).map((week, index) => (
          <View key={index} style={styles.week}>
            {week.map((day) => (
              <Fragment key={day.getTime()}>{drawDay(day, day.getMonth() === month.getMonth())}</Fragment>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

type PageArrowProps = { direction: 'left' | 'right'; label: string; onPress: () => void };

export function PageArrow({ direction, label, onPress }: PageArrowProps) {
  return (
    <TouchArea accessibilityLabel={label} style={styles.arrow} onPress={onPress}>
      <ChevronIcon color={palette.accent} direction={direction} size={24} />
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: 12 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 52 },
  arrow: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
  week: { flexDirection: 'row' },
  weekday: {
    flex: 1,
    height: 24,
    fontSize: 11,
    color: palette.muted,
    textAlign: 'center',
  },
});
