/*
 * Shows the options from the route's params and hands one name back to the opener. A pressed row
 * and the header's check both end in `choose`, which reports the name and then leaves the screen.
 */
import { type ComponentProps, useState } from 'react';

import { RightActionType } from '#/core/enums/headerActions';
import { MasterView } from '#/ui/core/MasterView';
import { Header } from '#/ui/headers/Header';
import { OptionsList } from './OptionsList';

type Option = { id: number | string; name: string; isSelected?: boolean };
type MenuOptionsScreenProps = {
  navigation: { goBack(): void };
  route: {
    params: {
      options: Option[];
      onSelect: (name: string) => void;
      /**
       * Its presence also puts the check into the header, which answers with an empty name.
       */
      categoryPickerOptions?: ComponentProps<typeof OptionsList>['categoryPickerOptions'];
    };
  };
};

/** A screen of options that hands the chosen name to its opener. No navigator shows it yet. */
export function MenuOptionsScreen({ navigation, route }: MenuOptionsScreenProps) {
  // These are read at each render, whereas the options are copied once, so options that arrive
  // later in the params aren't shown.
  const { onSelect, categoryPickerOptions } = route.params;
  // Copies, because `OptionsList` writes its marks into the options.
  const [options] = useState(() => route.params.options.map((option) => ({ ...option })));

  // The opener is told before the screen leaves; should `onSelect` throw, the screen stays.
  function choose(name: string) {
    onSelect(name);
    navigation.goBack();
  }

  return (
    <MasterView>
      <Header
        navigation={navigation}
        rightActions={categoryPickerOptions && [{ type: RightActionType.check, onPress: () => choose('') }]}
        title="Menu"
      />
      <OptionsList
        categoryPickerOptions={categoryPickerOptions}
        options={options}
        onSelect={({ name }) => choose(name)}
      />
    </MasterView>
  );
}
