import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { addDays } from '#/core/dates/days';
import { RightActionType } from '#/core/enums/headerActions';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { Header } from '#/ui/headers/Header';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { DatePicker } from './DatePicker';
import { dayOf } from './dayOf';

/** Asks for a period and hands it to the screen before. */
export function DateRangeView({ navigation, route }: ScreenProps<'DateRangeView'>) {
  // The parameters count as they were when the screen opened.
  const [{ headerTitle = 'Date Range', onDone, ...given }] = useState(route.params);
  const [from, setFrom] = useState(() => dayOf(given.from));
  const [to, setTo] = useState(() => dayOf(given.to));

  function chooseFrom(day: Date) {
    setFrom(day);
    if (!to) setTo(addDays(day, 1));
  }

  function finish() {
    onDone?.(from ?? undefined, to ?? undefined);
    navigation.goBack();
  }

  return (
    <MasterView>
      <Header
        navigation={navigation}
        rightActions={[{ type: RightActionType.done, onPress: finish }]}
        title={headerTitle}
      />
      <View style={styles.panel}>
        <DatePicker date={from} title="From" onChange={chooseFrom} />
        <DatePicker date={to} minDate={from && addDays(from, 1)} title="To" onChange={setTo} />
      </View>
    </MasterView>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16, paddingBottom: 16, backgroundColor: palette.white },
});
