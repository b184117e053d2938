import { AppEventBus, EventSubscription } from '#/core/events';
import { MasterView } from '#/ui/core/MasterView';
import { BusyOverlay } from '#/ui/forms/BusyOverlay';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { PlanButtons } from '../schedule/PlanButtons';
import { BirthFields } from './BirthFields';
import { useBirthReport } from './useBirthReport';

/** Reports the litter of a breeding that the user picks. */
export function BreederReportBirthNewScreen({ navigation }: ScreenProps<'BreederReportBirthNew'>) {
  const form = useBirthReport({
    onSaved() {
      AppEventBus.publish(EventSubscription.RefreshLitters, { type: 'Active' });
      navigation.goBack();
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
        {plan && <PlanButtons missed={{ planId: plan.id, onMissed: navigation.goBack }} />}
      </FormFrame>
      <BusyOverlay text="Processing..." visible={form.isNaming} />
    </MasterView>
  );
}
