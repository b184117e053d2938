import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { ButcherFields } from './ButcherFields';
import { useButcherEntry } from './useButcherEntry';

/** Records that a breeder was butchered. */
export function ButcherBreederScreen({ navigation, route }: ScreenProps<'ButcherBreeder'>) {
  const { breeder, afterSave } = route.params;
  const entry = useButcherEntry({
    breeder,
    empty: '0',
    onSaved() {
      afterSave?.();
      navigation.goBack();
    },
  });
  return (
    <FormFrame
      as="screen"
      save={{ isSaving: entry.isSaving, onPress: () => void entry.save() }}
      title="Butcher Breeder"
      onClose={navigation.goBack}
    >
      <ButcherFields as="screen" breeder={breeder} entry={entry} />
    </FormFrame>
  );
}
