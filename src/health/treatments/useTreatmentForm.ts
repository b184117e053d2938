import { useRef, useState } from 'react';

import type { Ailment } from '#/api/health/Ailment';
import { HealthService } from '#/api/health/HealthService';
import type { Treatment } from '#/api/health/Treatment';
import type { Outcome } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { useSave } from '#/core/hooks/useSave';
import { withSavingForm } from '#/core/records/createOnce';
import { useEdit } from '#/core/records/useEdit';
import type { Answer } from '#/core/requests/Answer';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import type { BreedChain } from '#/core/settings/BreedChain';
import { checkMedication } from '#/ui/fields/medicationFigures';
import type { Medication } from '#/ui/fields/MedicationFields';
import { saveTreatment } from './saveTreatment';
import {
  ailmentBody,
  changedTreatment,
  draftOf,
  medicationOf,
  newTreatment,
  type TreatmentDraft,
  withAmounts,
} from './treatmentBodies';

export type TreatmentFormProps = {
  closeModal: () => void;
  /** Without it, an ailment is recorded together with its first treatment. */
  isTreatment: boolean;
  selectedTreatment?: Treatment;
  /** What a new treatment is for. */
  selectedAilment?: Ailment;
  afterSave: () => void;
};

/** The entries about a treatment, and how they are saved. */
export function useTreatmentForm(props: TreatmentFormProps) {
  const { isTreatment, selectedTreatment, selectedAilment, afterSave, closeModal } = props;
  const { entries: draft, edit, change } = useEdit(() => draftOf(selectedTreatment, selectedAilment));
  const [showsErrors, setShowsErrors] = useState(false);
  /** The server has the ailment already when only its treatment was refused. */
  const ailmentId = useRef<number | null>(selectedAilment?.id ?? null);
  /** The medication that a preset has filled in. */
  const [filledIn, setFilledIn] = useState<Medication | null>(null);

  const saveAilment = (): Promise<Answer<Outcome & { id?: number }>> =>
    ailmentId.current === null
      ? HealthService.addAilments(ailmentBody(draft))
      : HealthService.updateAilments(ailmentBody(draft), true, ailmentId.current);

  const { save, isSaving } = useSave<void, Outcome & { id?: number }>({
    check() {
      const hasAnimal = draft.isKit ? draft.kit : draft.breeder;
      const isComplete = isTreatment || Boolean(hasAnimal && draft.start_date);
      setShowsErrors(!isComplete);
      return isComplete && checkMedication(draft.medication, edit.from.medication);
    },
    async request() {
      if (!isTreatment) {
        const answer = await saveAilment();
        if (isRefused(answer)) return answer;
        ailmentId.current = answer.data?.id ?? ailmentId.current;
      }
      return selectedTreatment
        ? saveTreatment(selectedTreatment, (newest) => changedTreatment(newest, edit))
        : // Another form may have begun to save while the ailment was saved.
          withSavingForm(ailmentId, () =>
            HealthService.addTreatments(newTreatment(draft, ailmentId.current)),
          );
    },
    onRefused(answer) {
      alertRefusal(answer);
      // The message doesn't say whose name is missing, the ailment's or the treatment's.
      setShowsErrors(!isTreatment);
    },
    after() {
      AppAlert.show('Success', `Treatment ${selectedTreatment ? 'Updated' : 'Added'} Successfully`);
      afterSave();
      closeModal();
    },
  });

  function changeDraft(members: Partial<TreatmentDraft>) {
    change(members);
    setShowsErrors(false);
  }

  return {
    draft,
    change: changeDraft,
    fillIn({ name, data }: BreedChain) {
      if (data) {
        const medication = withAmounts(medicationOf(data));
        setFilledIn(medication);
        return changeDraft({ name, medication });
      }
      // A preset that was never set up has only a name. What was typed stays, what another preset has filled in doesn't.
      const members = Object.entries(draft.medication);
      const typed = members.filter(([member, text]) => text !== filledIn?.[member as keyof Medication]);
      changeDraft({ name, medication: medicationOf(Object.fromEntries(typed)) });
    },
    showsErrors,
    /** What stands below a field that was left empty. */
    errorOf: (value: unknown, message: string) =>
      showsErrors && !String(value ?? '').trim() ? message : undefined,
    save: () => void save(),
    isSaving,
  };
}

export type TreatmentForm = ReturnType<typeof useTreatmentForm>;
