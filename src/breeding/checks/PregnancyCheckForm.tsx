import { useState } from 'react';

import type { PregnancyCheck } from '#/api/breeding/PregnancyCheck';
import { holderOf } from '#/api/tasks/holderOf';
import type { Task } from '#/api/tasks/Task';
import { AppAlert } from '#/core/alerts';
import { thisDay } from '#/core/dates/Day';
import { useSaveOrQueue } from '#/offline/useSaveOrQueue';
import { ActionCreators } from '#/state/ActionCreators';
import { useAppDispatch } from '#/state/store';
import { DayField } from '#/ui/dates/DayField';
import { YesNoDialog } from '#/ui/dialogs/YesNoDialog';
import { RadioRows } from '#/ui/fields/RadioRows';
import { FormFrame } from '#/ui/forms/FormFrame';

type PregnancyCheckFormProps = {
  /** The task that asked for the check. */
  event: Task;
  /** What was entered before, and the server has refused. */
  start?: Pick<PregnancyCheck, 'date' | 'result'>;
  /** The check found a birth: the host opens the birth report. */
  birthSave: () => void;
  afterMissed: () => unknown;
  closeModal: () => void;
};

type Result = PregnancyCheck['result'];

const results: { value: Result; title: string }[] = [
  { value: 'pregnant', title: 'Pregnant' },
  { value: 'miss', title: 'Not Pregnant (Miss)' },
  { value: 'birth', title: 'Birth' },
];

const questions: { [Key in Result]?: string } = {
  miss: "Would you like to delete the future tasks in this rabbit's breed plan?",
  birth: 'Would you like to add the new litter now?',
};

/** What a sheet holds to record whether a doe is pregnant, with or without a network. */
export function PregnancyCheckForm({
  event,
  start,
  birthSave,
  afterMissed,
  closeModal,
}: PregnancyCheckFormProps) {
  const dispatch = useAppDispatch();
  const [date, setDate] = useState(() => start?.date ?? thisDay());
  const [result, setResult] = useState<Result>(start?.result ?? 'pregnant');
  const [question, setQuestion] = useState<Result>();

  function finish() {
    setQuestion(undefined);
    void afterMissed();
    closeModal();
  }

  function goOn({ result: found }: PregnancyCheck) {
    AppAlert.show('Success', 'Pregnancy check update successfully');
    // A check that belongs to no plan has no future tasks.
    if (questions[found] && (event.breed_id || found === 'birth')) setQuestion(found);
    else finish();
  }

  const { save, isSaving } = useSaveOrQueue<PregnancyCheck>({
    work: (check, sendOrQueue) => dispatch(ActionCreators.after_prg_task_db(event, check, sendOrQueue)),
    refusal: 'Pregnancy check Failed',
    after: (_, check) => goOn(check),
    afterQueued: goOn,
  });
  const planId = event.breed_id ?? '';
  const missing = useSaveOrQueue({
    work: (_, sendOrQueue) => dispatch(ActionCreators.schedule_breed_missed(event, planId, sendOrQueue)),
    after: finish,
    afterQueued: finish,
  });

  function answerYes() {
    if (question === 'miss') return void missing.save();
    setQuestion(undefined);
    birthSave();
    closeModal();
  }

  return (
    <FormFrame
      as="sheet"
      save={{ isSaving, onPress: () => void save({ date, event_id: event.id, result }) }}
      subject={holderOf(event)}
      title="Pregnancy Check"
      onClose={closeModal}
    >
      <DayField day={date} title="Pregnancy Check Date" onChange={setDate} />
      <RadioRows label="Pregnancy Check Result" options={results} value={result} onChange={setResult} />
      <YesNoDialog
        isBusy={missing.isSaving}
        question={(question && questions[question]) ?? ''}
        subject={holderOf(event)}
        visible={question !== undefined}
        onNo={finish}
        onYes={answerYes}
      />
    </FormFrame>
  );
}
