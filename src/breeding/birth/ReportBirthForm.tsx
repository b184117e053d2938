import { useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import type { BirthReport } from '#/api/breeding/BirthReport';
import type { Id } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
import { BreederPlanPickerModal } from '#/breeding/pickers/BreederPlanPickerModal';
import { PlanButtons } from '#/breeding/schedule/PlanButtons';
import { AppAlert } from '#/core/alerts';
import { showActiveLitters } from '#/core/showActiveLitters';
import { FormFrame } from '#/ui/forms/FormFrame';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { BirthFields } from './BirthFields';
import { useBirthReport } from './useBirthReport';

type ReportBirthFormProps = {
  /** The plan whose litter was born; without one the user picks it. */
  breedPlanId?: Id;
  /** The task that asked for the report; without it, the report needs a network. */
  task?: Task;
  /** What was entered before, and the server has refused. */
  start?: BirthReport;
  /** The doe may be bred again: the host offers to schedule it. */
  showScheduleModal?: (doe: Breeder) => void;
  /** Gets the task that the birth belongs to, which isn't `task` when the user has chosen another pair. */
  afterSave?: (done: Task | null) => unknown;
  afterMissed?: () => unknown;
  closeModal: () => void;
};

/** What a sheet holds to report the litter of a breeding, with or without a network. */
export function ReportBirthForm({
  breedPlanId,
  task,
  start,
  showScheduleModal,
  afterSave,
  afterMissed,
  closeModal,
}: ReportBirthFormProps) {
  const [isPicking, setPicking] = useState(false);
  const form = useBirthReport({ breedPlanId, task, start, onSaved });
  const { plan } = form.entry;

  function finish(report: () => unknown) {
    if (form.doe) showScheduleModal?.(form.doe);
    report();
    closeModal();
  }

  function onSaved(isQueued: boolean, done: Task | null) {
    AppAlert.show('Success', 'Litter added successfully');
    // A litter that waits in the queue is in no list yet.
    if (!isQueued) showActiveLitters();
    finish(() => afterSave?.(done));
  }

  return (
    <FormFrame as="sheet" title="Report Birth" onClose={closeModal}>
      <BirthFields form={form} onPickPlan={() => setPicking(true)} />
      <PlanButtons
        missed={plan !== undefined && { plan, onMissed: () => finish(() => afterMissed?.()) }}
        save={{ isSaving: form.isSaving, progressText: 'Save changes...', onPress: form.save }}
      />
      <BottomSheet height={0.7} visible={isPicking} onClose={() => setPicking(false)}>
        {isPicking && (
          <BreederPlanPickerModal closeModal={() => setPicking(false)} onSelect={form.choosePlan} />
        )}
      </BottomSheet>
    </FormFrame>
  );
}
