import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { today } from '#/core/dates/days';
import { RightActionType } from '#/core/enums/headerActions';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { DayField } from '#/ui/dates/DayField';
import { Header } from '#/ui/headers/Header';
import { OptionsList } from '#/ui/lists/OptionsList';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { useStatusChoice } from './useStatusChoice';

function twoYearsAgo() {
  const day = today();
  day.setFullYear(day.getFullYear() - 2);
  return day;
}

/** What became of a new breeder. Going back leaves it as it was. */
export function StatusPickerScreen({ navigation, route }: ScreenProps<'StatusPicker'>) {
  const [earliest] = useState(twoYearsAgo);
  const choice = useStatusChoice(route.params);

  function save() {
    choice.save();
    navigation.goBack();
  }

  return (
    <MasterView style={styles.screen}>
      <Header
        navigation={navigation}
        rightActions={[{ type: RightActionType.save, isDisabled: !choice.canSave, onPress: save }]}
        title="Breeder Status"
      />
      <View style={styles.content}>
        {choice.needsDate && (
          <View style={styles.date}>
            <DayField day={choice.date} minDate={earliest} title="Status Date" onChange={choice.setDate} />
          </View>
        )}
        <OptionsList isNew options={choice.choices} onSelect={choice.select} />
      </View>
    </MasterView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: palette.white },
  content: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 700 },
  date: { paddingHorizontal: 16 },
});
