import { PlanButtons } from '#/breeding/schedule/PlanButtons';
import { AppEventBus, EventSubscription } from '#/core/events';
import { reloadSchedule } from '#/core/reloadSchedule';
import { MasterView } from '#/ui/core/MasterView';
import { BusyOverlay } from '#/ui/forms/BusyOverlay';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { BirthFields } from './BirthFields';
import { useBirthReport } from './useBirthReport';

/** Reports the litter of a breeding that the user picks. */
export function BreederReportBirthNewScreen({ navigation }: ScreenProps<'BreederReportBirthNew'>) {
  function leave() {
    reloadSchedule();
    navigation.goBack();
  }
  const form = useBirthReport({
    onSaved() {
      AppEventBus.publish(EventSubscription.RefreshLitters, { type: 'Active' });
      leave();
    },
  });
  const { plan } = form.entry;
  return (
    <MasterView>
      <FormFrame
        as="screen"
        save={{ isSaving: form.isSaving, onPress: form.save }}
        title="Report Birth"
        onClose={navigation.goBack}
      >
        <BirthFields
          form={form}
          onPickPlan={() => navigation.navigate('SelectBreederPlan', { onSelect: form.choosePlan })}
        />
        {plan && <PlanButtons missed={{ plan, onMissed: leave }} />}
      </FormFrame>
      <BusyOverlay text="Processing..." visible={form.isNaming} />
    </MasterView>
  );
}
