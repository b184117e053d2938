import { StyleSheet, View } from 'react-native';

import { CalendarDay, type DayMark } from './CalendarDay';
import { MonthFrame, type MonthFrameProps } from './MonthFrame';

type MonthCalendarProps = Omit<MonthFrameProps, 'dayHeight' | 'drawDay'> & {
  markOf: (day: Date) => DayMark | undefined;
  isDisabled?: (day: Date) => boolean;
  onDayPress: (day: Date) => void;
};

export function MonthCalendar({ markOf, isDisabled, onDayPress, ...frame }: MonthCalendarProps) {
  return (
    <MonthFrame
      {...frame}
      dayHeight={44}
      drawDay={(day, isOfMonth) =>
        isOfMonth ? (
          <CalendarDay
            day={day}
            isDisabled={isDisabled?.(day)}
            mark={markOf(day)}
            onPress={() => onDayPress(day)}
          />
        ) : (
          <View style={styles.blank} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({ blank: { flex: 1 } });
