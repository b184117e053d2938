/*
 * Shows options as a `ChoiceList`, or a `NoRecordsView` when there are none. A press goes to
 * `pick`, which changes `isSelected` in place, forces a redraw and reports the option. The
 * category from the props is only the first one shown, as later ones arrive through an app event.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { ChoiceList } from './ChoiceList';
import { NoRecordsView } from './NoRecordsView';

type Option = { isSelected?: boolean };
type Category = { id?: number | string; name?: string };

type OptionsListProps<Row extends Option> = {
  /** The list marks the chosen ones by their `isSelected`, so give it records that may be changed. */
  options: Row[];
  /** The member that a row shows. */
  propertyName?: string;
  /**
   * Gets the option after its mark has changed, so with multi-select `isSelected` tells whether it
   * was marked or unmarked.
   */
  onSelect?: (option: Row) => void;
  isMultiSelect?: boolean;
  isNew?: boolean;
  isOptionsVisable?: boolean;
  style?: StyleProp<ViewStyle>;
  fillEmptySpace?: StyleProp<ViewStyle> | boolean;
  categoryPickerOptions?: { selectedCategory?: Category; onOpen?: () => void };
};

/** A list of options that keeps its marks in the options themselves. */
export function OptionsList<Row extends Option>({
  options,
  propertyName = 'name',
  onSelect,
  isMultiSelect = false,
  isNew = false,
  isOptionsVisable = false,
  style,
  fillEmptySpace = true,
  categoryPickerOptions,
}: OptionsListProps<Row>) {
  const [firstOptions] = useState(options);
  const [isNewLook] = useState(isNew);
  const [category, setCategory] = useState(categoryPickerOptions?.selectedCategory ?? {});
  // The marks change inside the same objects, which React doesn't notice. Each new `{}` differs
  // from the last, so setting it forces a render.
  const [, redraw] = useState({});
  useAppEvent(EventSubscription.BreederCategoryMenu, setCategory);

  // With multi-select the rows stay those of the first render, even if the owner passes another
  // array; a single choice follows the latest one.
  const shown = isMultiSelect ? firstOptions : options;

  function pick(option: Row) {
    if (isMultiSelect) {
      option.isSelected = !option.isSelected;
    } else {
      // Only the first mark found is cleared: with A1 and A2 marked, a press on A3 leaves A2 and
      // A3. Clearing has to come before setting, or a press on the marked row would unmark it.
      const marked = shown.find(({ isSelected }) => isSelected);
      if (marked) marked.isSelected = false;
      option.isSelected = true;
    }
    redraw({});
    onSelect?.(option);
  }

  return (
    <View style={[typeof fillEmptySpace !== 'boolean' && fillEmptySpace, styles.space]}>
      {options.length === 0 ? (
        <NoRecordsView
          info={isOptionsVisable ? 'Add new aliments' : undefined}
          title={isOptionsVisable ? 'There are no aliments available' : 'There are no data available'}
        />
      ) : (
        <ChoiceList
          contentStyle={style}
          isChosen={({ isSelected }) => isSelected === true}
          isMultiSelect={isMultiSelect}
          label={(option) => String((option as Record<string, unknown>)[propertyName] ?? '')}
          mark={isNewLook ? 'circle' : 'check'}
          rows={shown}
          footer={
            categoryPickerOptions && (
              <PickerButton title="Categories" value={category.name} onPress={categoryPickerOptions.onOpen} />
            )
          }
          onPick={pick}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ space: { flex: 1 } });
