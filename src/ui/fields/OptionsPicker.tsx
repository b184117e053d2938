import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PickerButton, type PickerButtonProps } from '#/ui/buttons/PickerButton';
import { useDerivedState } from '#/ui/core/useDerivedState';
import { ChoiceDialog } from '#/ui/dialogs/ChoiceDialog';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';

export type PickerOption = { id: number | string; name: string };

type OptionsPickerProps<Option extends PickerOption> = Pick<
  PickerButtonProps,
  'isDisabled' | 'errorMessage' | 'hideBorder' | 'showArrow' | 'downArrow' | 'removeTopSpace'
> & {
  options: readonly Option[];
  selectedOption?: Option | null;
  title: string;
  onSelect: (option: Option) => void;
  disabled?: boolean;
  hideTitleOnSelect?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A field that shows the chosen option and opens a dialog to choose another. */
export function OptionsPicker<Option extends PickerOption>(props: OptionsPickerProps<Option>) {
  // While the owner passes no option, the field shows the last one. Opening the dialog takes over what the owner
  // passes.
  const [held, setHeld] = useDerivedState<typeof props, Option | null>(props, ({ selectedOption }, before) =>
    selectedOption && (!before || String(before.id) !== String(selectedOption.id))
      ? selectedOption
      : (before ?? null),
  );
  const [isOpen, setOpen] = useState(false);
  const {
    options,
    selectedOption,
    title,
    onSelect,
    disabled = false,
    hideTitleOnSelect = false,
    style,
    ...field
  } = props;
  const close = () => setOpen(false);
  return (
    <View style={style}>
      <PickerButton
        {...field}
        isError={Boolean(field.errorMessage)}
        title={hideTitleOnSelect && held ? '' : title}
        value={held?.name}
        onPress={() => {
          if (disabled) return;
          setHeld(selectedOption ?? null);
          setOpen(true);
        }}
      />
      <ChoiceDialog
        empty={
          <View style={styles.empty}>
            <NoRecordsView showInfo={false} title={`No ${title.toLowerCase()}s found!`} />
          </View>
        }
        isChosen={(option) => option.id === selectedOption?.id}
        label={(option) => option.name}
        rows={options}
        title={`Select ${title}`}
        visible={isOpen}
        onClose={close}
        onPick={(option) => {
          onSelect(option);
          close();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ empty: { height: 100 } });
