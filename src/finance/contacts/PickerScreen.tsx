import { MasterView } from '#/ui/core/MasterView';
import { Header } from '#/ui/headers/Header';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { PickerPanel } from '#/ui/pickers/PickerPanel';

/** Asks for one of a long list of names, such as the countries. */
export function PickerScreen({ navigation, route }: ScreenProps<'Picker'>) {
  const { title, options, selectedOption, changeOption } = route.params;
  return (
    <MasterView>
      <PickerPanel
        as="screen"
        header={<Header navigation={navigation} title={title} />}
        isChosen={({ name }) => name === selectedOption?.name}
        label={({ name }) => name}
        mark="check"
        rows={options}
        onPick={(option) => {
          changeOption(option);
          navigation.goBack();
        }}
      />
    </MasterView>
  );
}
