import { useState } from 'react';

import type { Task } from '#/api/tasks/Task';
import { dialogOf, isClosed, subjectOf, type TaskDialog } from '../taskWork';

type Hosts = { closeEvent: (task: Task) => Promise<unknown>; reload: () => void };

/** The sheets that a task of the list opens: the dialog that performs it, and the form that changes it. */
export function useTaskErrands({ closeEvent, reload }: Hosts) {
  const [performed, setPerformed] = useState<{ task: Task; dialog: TaskDialog } | null>(null);
  /** Without a `task` the form creates one. */
  const [form, setForm] = useState<{ task?: Task } | null>(null);

  /** A task without a dialog of its own opens in the form. */
  function perform(task: Task) {
    const dialog = dialogOf(task);
    if (dialog) setPerformed({ task, dialog });
    else setForm({ task });
  }

  const breederOf = (dialog: TaskDialog) =>
    (performed?.dialog === dialog && subjectOf(performed.task).breeder) || null;
  const sheet = (dialog: TaskDialog) => ({
    breeder: breederOf(dialog),
    /** What was recorded is what the task asked for. */
    afterSave: () => {
      if (performed && !isClosed(performed.task)) void closeEvent(performed.task);
    },
    closeModal: () => setPerformed(null),
  });

  return {
    perform,
    create: () => setForm({}),
    edit: (task: Task) => setForm({ task }),
    /** Work that is recorded in a dialog counts as done when that is saved. */
    complete: (task: Task) => {
      if (!isClosed(task) && dialogOf(task)) perform(task);
      else void closeEvent(task);
    },
    weights: sheet('weights'),
    butchering: sheet('butchering'),
    form: { form, afterSave: reload, closeModal: () => setForm(null) },
  };
}
