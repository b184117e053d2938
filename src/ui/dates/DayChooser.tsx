import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { daysBetween } from '#/core/dates/days';
import { monthName, monthNames } from '#/core/dates/months';
import { yearPage } from '#/core/dates/yearPage';
import { ChevronIcon } from '#/images/icons/ChevronIcon';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { TouchArea } from '#/ui/core/TouchArea';
import { ChoiceGrid } from './ChoiceGrid';
import { MonthCalendar } from './MonthCalendar';
import { PageArrow } from './MonthFrame';

export type ChooserPage = 'days' | 'months' | 'years';

type DayChooserProps = {
  page: ChooserPage;
  onPageChange: (page: ChooserPage) => void;
  /** Marked in the calendar, which opens at its month. */
  chosen: Date;
  /** Nothing is chosen yet: the marked day is only offered, and can be chosen too. */
  isEmpty?: boolean;
  /** Days before it can't be chosen. */
  earliest?: Date | null;
  onChoose: (day: Date) => void;
};

/** A month calendar with a page of months and pages of years behind its header. */
export function DayChooser({
  page,
  onPageChange,
  chosen,
  isEmpty = false,
  earliest,
  onChoose,
}: DayChooserProps) {
  const [month, setMonth] = useState(chosen);
  const [pagedYear, setPagedYear] = useState(month.getFullYear());
  const years = yearPage(pagedYear);

  function show(year: number, monthIndex: number) {
    setMonth(new Date(year, monthIndex, 1));
    onPageChange('days');
  }

  return (
    <ScrollView style={styles.page}>
      {page === 'days' && (
        <MonthCalendar
          hasWeekdays
          swipes
          header={
            <View style={styles.header}>
              <TitleButton text={monthName(month)} onPress={() => onPageChange('months')} />
              <TitleButton
                text={String(month.getFullYear())}
                onPress={() => {
                  setPagedYear(month.getFullYear());
                  onPageChange('years');
                }}
              />
            </View>
          }
          isDisabled={(day) =>
            (!isEmpty && daysBetween(day, chosen) === 0) ||
            (earliest ? daysBetween(earliest, day) < 0 : false)
          }
          markOf={(day) => (daysBetween(day, chosen) === 0 ? 'single' : undefined)}
          month={month}
          onDayPress={onChoose}
          onMonthChange={setMonth}
        />
      )}
      {page === 'months' && (
        <View style={styles.grid}>
          <ChoiceGrid
            choices={monthNames}
            chosen={monthName(month)}
            perRow={3}
            onChoose={(name) => show(month.getFullYear(), monthNames.indexOf(name))}
          />
        </View>
      )}
      {page === 'years' && (
        <View style={styles.grid}>
          <View style={styles.years}>
            <PageArrow direction="left" label="Earlier years" onPress={() => setPagedYear(pagedYear - 20)} />
            <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.headerText}>
              {`${years[0]} - ${years.at(-1)}`}
            </AppText>
            <PageArrow direction="right" label="Later years" onPress={() => setPagedYear(pagedYear + 20)} />
          </View>
          <ChoiceGrid
            choices={years}
            chosen={month.getFullYear()}
            perRow={4}
            onChoose={(year) => show(year, month.getMonth())}
          />
        </View>
      )}
    </ScrollView>
  );
}

function TitleButton({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <TouchArea style={styles.button} onPress={onPress}>
      <AppText fontType={ThemeConstants.HELVETICA_BOLD} style={styles.headerText}>
        {text}
      </AppText>
      <ChevronIcon direction="down" size={16} />
    </TouchArea>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 0, paddingBottom: 8, backgroundColor: palette.white },
  header: { flexDirection: 'row', gap: 8 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 44,
    paddingLeft: 14,
    paddingRight: 10,
    borderRadius: 22,
    backgroundColor: palette.ground,
  },
  headerText: { fontSize: 16, color: palette.text },
  // As high as the calendar, so that the sheet stands still.
  grid: { height: 52 + 24 + 6 * 44, paddingHorizontal: 12 },
  years: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 52 },
});
