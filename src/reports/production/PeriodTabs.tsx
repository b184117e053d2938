/*
 * Draws the day, week and month tabs without state of its own: the caller's period decides which
 * tab is selected, and a press hands the tab's key back.
 */
import { StyleSheet } from 'react-native';

import { HeaderTab } from '#/ui/headers/HeaderTab';

export type TimePeriod = 'day' | 'week' | 'month';

/**
 * The order here is the order of the tabs.
 */
const titles: [TimePeriod, string][] = [
  ['day', 'Day'],
  ['week', 'Week'],
  ['month', 'Month'],
];

type PeriodTabsProps = { period: TimePeriod; onChange: (period: TimePeriod) => void };

/** The span of time that each point of a line stands for. */
export function PeriodTabs({ period, onChange }: PeriodTabsProps) {
  return (
    <HeaderTab
      tabBarStyle={styles.bar}
      tabContainderStyle={styles.tabs}
      tabs={titles.map(([key, title]) => ({
        title,
        screen: null,
        isSelected: key === period,
        onPress: () => onChange(key),
      }))}
    />
  );
}

/**
 * The tabs start from a width of 180 and grow or shrink with the room beside them, up to 320.
 */
const styles = StyleSheet.create({
  tabs: { flexGrow: 1, flexShrink: 1, flexBasis: 180, maxWidth: 320 },
  bar: { marginTop: 0, marginHorizontal: 0 },
});
