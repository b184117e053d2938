import { reloadSchedule } from '#/core/reloadSchedule';
import { MasterView } from '#/ui/core/MasterView';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { BreedingFields } from './BreedingFields';
import { useBreeding } from './useBreeding';

/** Schedules a breeding, or records one. */
export function ScheduleBreedScreen({ navigation, route }: ScreenProps<'ScheduleBreed'>) {
  const { buck, doe, afterSave } = route.params ?? {};
  const form = useBreeding({
    buck,
    doe,
    afterSave() {
      afterSave?.();
      reloadSchedule();
    },
    closeModal: navigation.goBack,
  });
  return (
    <MasterView>
      <FormFrame
        as="screen"
        isLoading={form.isLoading}
        save={{ isSaving: form.isSaving, isDisabled: form.isLoading, onPress: form.save }}
        title="Schedule Breed"
        onClose={navigation.goBack}
      >
        <BreedingFields form={form} navigation={navigation} />
      </FormFrame>
    </MasterView>
  );
}
