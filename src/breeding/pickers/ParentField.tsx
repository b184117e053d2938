import { useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { breederLabel } from '#/api/breeders/breederLabel';
import type { Sex } from '#/api/records';
import { PickerButton } from '#/ui/buttons/PickerButton';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { BuckOrDoeSelector } from '#/ui/pickers/BuckOrDoeSelector';
import { BottomSheet } from '#/ui/sheets/BottomSheet';

type ParentFieldProps = {
  sex: Sex;
  parent: Pick<Breeder, 'id' | 'name' | 'tattoo'> | null | undefined;
  isMissing?: boolean;
  errorMessage?: string;
  /** What the field is for, behind its info icon. */
  help?: string;
  onChoose: (parent: Breeder) => void;
  /** A screen opens the picker as another screen, a sheet opens it as another sheet. */
  navigation?: AppNavigation;
};

/** The buck or the doe of a pair. */
export function ParentField({
  sex,
  parent,
  isMissing = false,
  errorMessage = `The ${sex} field is required.`,
  help,
  onChoose,
  navigation,
}: ParentFieldProps) {
  const [isChoosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  const picker = {
    isBuckPicker: sex === 'buck',
    isFromBreed: true,
    selectedId: parent?.id,
    onSelect: (_choice: unknown, _isBuck: boolean, breeder: object) => {
      // Whoever leaves the picker without a new choice keeps the old one.
      if ('name' in breeder) onChoose(breeder as Breeder);
    },
  };
  return (
    <>
      <PickerButton
        errorMessage={errorMessage}
        helperText={help}
        infoview={Boolean(help)}
        isError={isMissing}
        showArrow={!help}
        title={sex === 'buck' ? 'Buck' : 'Doe'}
        value={parent ? breederLabel(parent) : ''}
        onPress={() => (navigation ? navigation.navigate('BuckOrDoePicker', picker) : setChoosing(true))}
      />
      <BottomSheet height={0.8} visible={isChoosing} onClose={close}>
        {isChoosing && <BuckOrDoeSelector {...picker} closeModal={close} />}
      </BottomSheet>
    </>
  );
}
