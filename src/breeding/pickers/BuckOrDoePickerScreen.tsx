import { useState } from 'react';

import { BreederService } from '#/api/breeders/BreederService';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { RightActionType } from '#/core/enums/headerActions';
import { useCachedList } from '#/core/hooks/useCachedList';
import { askIfOnline } from '#/core/requests/askIfOnline';
import { Header } from '#/ui/headers/Header';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import type { ParentChoice } from '#/ui/navigation/RootParamList';
import { parentSource } from '#/ui/pickers/parentSource';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import { sexHint } from '#/ui/pickers/sexHint';

/** Asks for the buck or the doe of a breeding. */
export function BuckOrDoePickerScreen({ navigation, route }: ScreenProps<'BuckOrDoePicker'>) {
  const { isBuckPicker = false, isFromBreed = false, selectedId, onSelect } = route.params ?? {};
  const [source] = useState(() =>
    parentSource(isBuckPicker, {
      ask: () =>
        askIfOnline(isFromBreed ? ScheduleService.getBreedersForPlans : BreederService.getBreederList),
      isKept: isFromBreed,
      without: ['sold_at'],
    }),
  );
  const list = useCachedList(source);
  const [chosen, setChosen] = useState<ParentChoice>({ id: selectedId });

  return (
    <PickerPanel
      {...list}
      as="screen"
      emptyInfo={sexHint(isBuckPicker, list.rows)}
      header={
        <Header
          navigation={navigation}
          rightActions={[
            {
              type: RightActionType.done,
              isDisabled: list.isLoading || !chosen.id,
              onPress: () => {
                onSelect?.({ id: chosen.id, name: chosen.searchName }, isBuckPicker, chosen);
                navigation.goBack();
              },
            },
          ]}
          title={isBuckPicker ? 'Select Buck' : 'Select Doe'}
        />
      }
      isChosen={({ id }) => String(id) === String(chosen.id)}
      label={({ searchName }) => searchName}
      mark="check"
      onPick={setChosen}
    />
  );
}
