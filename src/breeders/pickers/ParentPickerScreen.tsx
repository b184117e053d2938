import { useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { LeftActionType } from '#/core/enums/headerActions';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { Header } from '#/ui/headers/Header';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import type { ParentPickerParams } from '#/ui/navigation/RootParamList';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import { AddParentDialog } from './AddParentDialog';
import { useParentPicker } from './useParentPicker';

/** Asks for the father or the mother of a rabbit, or for the buck or the doe of a litter. */
export function ParentPickerScreen({ navigation, route }: ScreenProps<'ParentPicker' | 'MotherPicker'>) {
  const { params } = route;
  const { parentType, selectedParentId, breederId, copyFrom = false, onSelect } = params;
  const [isAdding, setAdding] = useState(false);

  function choose(parent: Breeder) {
    setAdding(false);
    onSelect?.(parentType, parent);
    navigation.goBack();
  }
  const picker = useParentPicker({ parentType, selectedParentId, breederId, onChoose: choose });

  return (
    <PickerPanel
      {...picker.list}
      as="screen"
      emptyInfo={picker.canAdd}
      header={
        <Header
          leftAction={copyFrom ? LeftActionType.none : LeftActionType.back}
          navigation={navigation}
          title={titleOf(params)}
        />
      }
      label={({ name, tattoo }) => (tattoo ? `${name}\u00a0:\u00a0${tattoo}` : name)}
      mark="check"
      search={{ texts: ({ searchName }) => searchName }}
      onPick={choose}
    >
      {picker.canAdd && (
        <>
          <QuickActionButton onPress={() => setAdding(true)} />
          <AddParentDialog
            isSaving={picker.isAdding}
            parentType={parentType}
            visible={isAdding}
            onAdd={picker.add}
            onCancel={() => setAdding(false)}
          />
        </>
      )}
    </PickerPanel>
  );
}

function titleOf({ parentType, isBuckOrDoePicker, copyFrom }: ParentPickerParams) {
  if (copyFrom) return 'Doe';
  if (isBuckOrDoePicker) return parentType === 'Father' ? 'Buck' : 'Doe';
  return parentType;
}
