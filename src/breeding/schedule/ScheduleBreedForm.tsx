import { useState } from 'react';

import type { Id } from '#/api/records';
import { FormFrame } from '#/ui/forms/FormFrame';
import { SheetHeader } from '#/ui/sheets/SheetHeader';
import { GeneticPredictionView } from '#/breeding/prediction/GeneticPredictionView';
import { BreedingFields } from './BreedingFields';
import { PlanButtons } from './PlanButtons';
import { type BreedingProps, useBreeding } from './useBreeding';

type ScheduleBreedFormProps = BreedingProps & {
  afterMissed?: (planId: Id) => unknown;
};

/** What a sheet holds to schedule a breeding, to record one, or to change it; with or without a network. */
export function ScheduleBreedForm({ afterMissed, ...props }: ScheduleBreedFormProps) {
  const { plan, task, doeArray, closeModal } = props;
  const form = useBreeding(props);
  const [isPredicting, setPredicting] = useState(false);
  return (
    <>
      <SheetHeader
        left={{ text: isPredicting ? 'Breed' : 'Predict', onPress: () => setPredicting(!isPredicting) }}
        right={{ text: 'Cancel', onPress: closeModal }}
        title="Schedule Breed"
      />
      {isPredicting ? (
        <GeneticPredictionView />
      ) : (
        <FormFrame as="sheet" isLoading={form.isLoading}>
          <BreedingFields form={form} hasSeveralDoes={doeArray !== undefined} />
          <PlanButtons
            missed={
              plan !== undefined && {
                plan,
                task,
                onMissed: () => {
                  afterMissed?.(plan.id);
                  closeModal();
                },
              }
            }
            save={{ isSaving: form.isSaving, progressText: 'Saving...', onPress: form.save }}
          />
        </FormFrame>
      )}
    </>
  );
}
