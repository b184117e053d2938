import { useState } from 'react';

import { holderOf } from '#/api/tasks/holderOf';
import { YesNoDialog } from '#/ui/dialogs/YesNoDialog';
import type { TaskRemoval } from '#/tasks/taskFacts';

type TaskQuestionDialogProps = {
  question: TaskRemoval | null;
  /** The dialog waits for it. */
  onYes: (question: TaskRemoval) => Promise<unknown>;
  onClose: () => void;
};

const words = {
  delete: { title: 'Delete', verb: 'delete', busyTitle: 'Deleting...' },
  unarchive: { title: 'Unarchived', verb: 'unarchived', busyTitle: undefined },
};

/** Asks before a task leaves the timeline. */
export function TaskQuestionDialog({ question, onYes, onClose }: TaskQuestionDialogProps) {
  const [isBusy, setBusy] = useState(false);
  const { title, verb, busyTitle } = words[question?.about ?? 'delete'];
  const name = question?.task.name;

  async function confirm() {
    if (!question) return;
    setBusy(true);
    await onYes(question);
    setBusy(false);
    onClose();
  }

  return (
    <YesNoDialog
      busyTitle={busyTitle}
      isBusy={isBusy}
      question={`Are you sure you want to ${verb} \ntask ${name} ? `}
      subject={question && holderOf(question.task)}
      title={`${title} ${name}`}
      visible={question !== null}
      onNo={onClose}
      onYes={() => void confirm()}
    />
  );
}
