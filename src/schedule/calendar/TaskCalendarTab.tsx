import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Task } from '#/api/tasks/Task';
import { AppAlert } from '#/core/alerts';
import { daysBetween } from '#/core/dates/days';
import { addMonths, monthName } from '#/core/dates/months';
import { userDate } from '#/core/dates/userDate';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { useOnScreenFocus } from '#/core/hooks/useOnScreenFocus';
import { useScheduleChange } from '#/core/hooks/useScheduleChange';
import { useToday } from '#/core/hooks/useToday';
import { reloadSchedule } from '#/core/reloadSchedule';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { useAppSelector } from '#/state/store';
import { TaskWorkSheets } from '#/tasks/doing/TaskWorkSheets';
import { useTaskWork } from '#/tasks/doing/useTaskWork';
import { HelpButton } from '#/ui/buttons/HelpButton';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { ThemeConstants } from '#/ui/core/ThemeConstants';
import { useScrollDirection } from '#/ui/core/useScrollDirection';
import { MonthFrame } from '#/ui/dates/MonthFrame';
import { HeaderTab } from '#/ui/headers/HeaderTab';
import { ListSearch } from '#/ui/lists/ListSearch';
import { byDay, calendarSource, type CalendarTab, daysInView, fetchAhead } from './calendarSource';
import { DayTasksSheet } from './DayTasksSheet';
import { TaskDay, taskDayHeight } from './TaskDay';

const tabs: { title: string; tab: CalendarTab }[] = [
  { title: 'Active', tab: 'active' },
  { title: 'General', tab: 'general' },
  { title: 'Breeders', tab: 'breeder' },
  { title: 'Litters', tab: 'litter' },
  { title: 'Archived', tab: 'archived' },
];

const noTasks: Task[] = [];

/** The tasks of a month on their days. */
export function TaskCalendarTab() {
  const { scheduleEdit } = useAppSelector((state) => state.hideView);
  const today = useToday();
  const [shown, setShown] = useState(() => ({
    month: addMonths(today, 0),
    tab: 'active' as CalendarTab,
    keyword: '',
  }));
  const [typed, setTyped] = useState('');
  const { month, tab, keyword } = shown;
  /** What stands in the search field counts from the next step on, sent off or not. */
  const show = (members: Partial<typeof shown>) => setShown({ ...shown, keyword: typed, ...members });
  const [lastDay, setLastDay] = useState(today);
  if (lastDay !== today) {
    setLastDay(today);
    // Who has turned to another month stays there.
    if (Number(month) === Number(addMonths(lastDay, 0))) setShown({ ...shown, month: addMonths(today, 0) });
  }

  const tasks = useCachedRecord(calendarSource, { tab, keyword, ...daysInView(month) });
  useScheduleChange(tasks.reload);
  useOnScreenFocus(tasks.reloadIfStale);
  const isSettled = !tasks.isAsking && !tasks.hasFailed && !keyword;
  useEffect(() => {
    if (isSettled) void fetchAhead({ tab, keyword: '', ...daysInView(addMonths(month, 1)) });
  }, [isSettled, tab, month]);
  const record = tasks.isRefused ? null : tasks.record;
  const days = useMemo(() => byDay(record ?? noTasks), [record]);

  const work = useTaskWork({ place: 'calendar', reload: reloadSchedule });
  const [day, setDay] = useState<readonly Task[] | null>(null);
  function perform(task: Task) {
    if (!scheduleEdit) return AppAlert.show('Opps..', "You don't have permission to access this features");
    setDay(null);
    work.perform(task);
  }

  const followScroll = useScrollDirection();
  const page = (
    <ScrollView contentContainerStyle={styles.page} scrollEventThrottle={100} {...followScroll}>
      <View style={styles.card}>
        <MonthFrame
          hasWeekdays
          dayHeight={taskDayHeight}
          drawDay={(date, isOfMonth) => {
            const due = days.get(userDate(date)) ?? noTasks;
            const [first] = due;
            return (
              <TaskDay
                day={date}
                isBusy={due.some(work.isAwaited)}
                isOfMonth={isOfMonth}
                isToday={daysBetween(today, date) === 0}
                tasks={due}
                onPress={() => (due.length > 1 ? setDay(due) : first && perform(first))}
              />
            );
          }}
          header={
            <View style={styles.title}>
              <AppText fontType={ThemeConstants.SF_PRO_DISPLAY_BOLD} style={styles.month}>
                {`${monthName(month).slice(0, 3)} ${month.getFullYear()}`}
              </AppText>
              {tasks.isAsking && <ProgressIndicator size="small" style={styles.asking} />}
            </View>
          }
          month={month}
          onMonthChange={(next) => show({ month: next })}
        />
      </View>
    </ScrollView>
  );

  return (
    <View style={styles.space}>
      <ListSearch
        ground="green"
        onCancel={() => {
          setTyped('');
          show({ keyword: '' });
        }}
        onChangeText={setTyped}
        onSearch={(text) => text.trim() && show({ keyword: text })}
      />
      <HeaderTab
        tabs={tabs.map((item) => ({
          title: item.title,
          isSelected: item.tab === tab,
          screen: page,
          onPress: () => item.tab !== tab && show({ tab: item.tab }),
        }))}
      />
      <HelpButton address={GlobalSettings.HelpSection?.schedule_calendar_help} title="Calender Help" />
      <DayTasksSheet tasks={day} onClose={() => setDay(null)} onOpen={perform} />
      <TaskWorkSheets work={work} />
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1 },
  page: { padding: 10, paddingBottom: 70 },
  card: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 700,
    paddingBottom: 8,
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  month: { fontSize: 19, color: palette.text },
  asking: { flexGrow: 0, flexBasis: 'auto' },
});
