import { useMemo, useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';

import type { ScheduleWeekEntry } from '#/api/tasks/ScheduleWeekEntry';
import { monthName } from '#/core/dates/months';
import { TaskDisc } from '#/ui/cards/TaskDisc';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';

import type { ScheduleColumn } from './gridColumns';
import { SubjectSign } from './SubjectSign';
import { isSameWeek, type Week, weekOf } from './weekRows';

type GridTableProps = {
  weeks: readonly Week[];
  columns: readonly ScheduleColumn[];
  onColumnPress: (column: ScheduleColumn) => void;
  onEntryPress: (column: ScheduleColumn, entry: ScheduleWeekEntry) => void;
};

const columnWidth = 68;
/** A row must be hit with a thumb; where the screen is too low for that, the grid scrolls. */
const leastHeight = 48;

/** The weeks below each other and the subjects side by side, with a sign wherever there is something to do. */
export function GridTable({ weeks, columns, onColumnPress, onEntryPress }: GridTableProps) {
  const [space, setSpace] = useState(0);
  const rowHeight = Math.max(leastHeight, Math.floor(space / (weeks.length + 1)));
  const row = useMemo(() => ({ height: rowHeight }), [rowHeight]);

  const renderColumn = (column: ScheduleColumn) => (
    <View style={styles.column}>
      <View style={styles.spine} />
      <TouchArea
        accessibilityLabel={`All tasks of ${column.name}`}
        style={[styles.cell, styles.head, row]}
        onPress={() => onColumnPress(column)}
      >
        <SubjectSign column={column} size={30} />
        {column.type !== 'general' && column.name !== '' && (
          <AppText numberOfLines={1} style={styles.name}>
            {column.name}
          </AppText>
        )}
      </TouchArea>
      {weeks.map((week, index) => (
        <View key={index} style={[styles.cell, row]}>
          {column.entries
            .filter((entry) => {
              const due = weekOf(entry);
              return due && isSameWeek(due, week);
            })
            .map((entry, place) => (
              <TouchArea
                key={place}
                accessibilityLabel={`${column.name}: ${entry.event?.name ?? 'tasks'}, ${entry.event?.date ?? entry.start_date}`}
                style={styles.sign}
                onPress={() => onEntryPress(column, entry)}
              >
                <TaskDisc size={32} task={entry.event} />
              </TouchArea>
            ))}
        </View>
      ))}
    </View>
  );

  return (
    <ScrollView style={styles.space} onLayout={({ nativeEvent }) => setSpace(nativeEvent.layout.height)}>
      {space > 0 && (
        <View style={styles.table}>
          <View style={styles.labels}>
            <View style={[styles.label, row]} />
            {weeks.map((week, index) => (
              <WeekLabel key={index} height={rowHeight} week={week} />
            ))}
          </View>
          <FlatList
            horizontal
            data={columns}
            getItemLayout={(_, index) => ({ length: columnWidth, offset: columnWidth * index, index })}
            keyExtractor={({ type, id }) => `${type} ${id}`}
            renderItem={({ item }) => renderColumn(item)}
          />
        </View>
      )}
    </ScrollView>
  );
}

const twoDigits = (day: Date) => String(day.getDate()).padStart(2, '0');
const shortMonth = (day: Date) => monthName(day).slice(0, 3);

function WeekLabel({ week: { start, end }, height }: { week: Week; height: number }) {
  const months = [...new Set([shortMonth(start), shortMonth(end)])];
  return (
    <View style={[styles.label, { height }]}>
      <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_SEMIBOLD} style={styles.days}>
        {`${twoDigits(start)}-${twoDigits(end)}`}
      </AppText>
      <View style={[styles.months, months.length > 1 && styles.apart]}>
        {months.map((month) => (
          <AppText key={month} style={styles.month}>
            {month}
          </AppText>
        ))}
      </View>
    </View>
  );
}

/** Leads the eye from a sign to its week. */
const line = {
  borderBottomWidth: StyleSheet.hairlineWidth,
  borderBottomColor: palette.line,
};

const styles = StyleSheet.create({
  space: { flex: 1, backgroundColor: palette.white },
  table: { flexDirection: 'row' },
  labels: {
    width: 66,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: palette.line,
    backgroundColor: '#f6f6f6',
  },
  label: { alignItems: 'center', justifyContent: 'center', ...line },
  days: { fontSize: 14, lineHeight: 18, color: palette.text },
  months: { flexDirection: 'row', justifyContent: 'center', width: 50 },
  apart: { justifyContent: 'space-between' },
  month: { fontSize: 12, lineHeight: 15, color: palette.muted },
  column: { width: columnWidth },
  spine: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: columnWidth / 2,
    width: 1,
    backgroundColor: palette.line,
  },
  cell: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', ...line },
  head: { flexDirection: 'column', backgroundColor: palette.white },
  name: { maxWidth: columnWidth - 6, fontSize: 12, lineHeight: 15, color: palette.text },
  sign: { alignItems: 'center', justifyContent: 'center', minWidth: 48, height: '100%' },
});
