import { useCachedList } from '#/core/hooks/useCachedList';
import { Header } from '#/ui/headers/Header';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import { planSource } from './planSource';

/** Asks for a breeding. */
export function SelectBreederPlanScreen({ navigation, route }: ScreenProps<'SelectBreederPlan'>) {
  const list = useCachedList(planSource);
  return (
    <PickerPanel
      {...list}
      as="screen"
      header={<Header navigation={navigation} title="Select Breeder Plan" />}
      label={({ searchName, name }) => searchName ?? name}
      mark="check"
      search={false}
      onPick={(plan) => {
        route.params?.onSelect?.(plan);
        navigation.goBack();
      }}
    />
  );
}
