import { useRef, useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import type { Task } from '#/api/tasks/Task';
import { TaskService } from '#/api/tasks/TaskService';
import { AppAlert } from '#/core/alerts';
import type { Answer } from '#/core/requests/Answer';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { withRequestOptions } from '#/core/requests/send';
import { hasSubject, isClosed, subjectOf, type TaskSubjects } from '#/tasks/taskFacts';
import { planOf, type TaskPlace, type TaskWork, workOf } from './workOf';

export type TaskWorkHost = {
  place: TaskPlace;
  /** Shows the tasks as they are now. */
  reload: () => unknown;
  /** Runs in place of `reload` when saved work has completed a task that was still open. */
  afterWork?: (task: Task, dialog: OpenTask['dialog']) => unknown;
  /** Offers to breed the doe again, after a birth or a missed breeding. */
  showScheduleModal?: (doe: Breeder) => void;
};

/** What is open: a dialog that does a task, or the form. `isWork` tells whether saving it completes the task. */
export type OpenTask =
  | (TaskWork & { task: Task; isWork: boolean })
  /** Without a task the form creates one. With a subject, the task stays with it. */
  | { dialog: 'form'; task?: Task; subjects?: TaskSubjects; isWork: boolean };

/** Does, changes and creates tasks over the view that shows them. `TaskWorkSheets` draws what this opens. */
export function useTaskWork({ place, reload, afterWork, showScheduleModal }: TaskWorkHost) {
  const [open, setOpen] = useState<OpenTask | null>(null);
  const [awaited, setAwaited] = useState<Task['id'] | null>(null);
  const turn = useRef(0);

  /** Resolves with nothing when the server doesn't give it; the user has been told. */
  async function ask<Data>(task: Task, request: () => Promise<Answer<Data>>) {
    setAwaited(task.id);
    const answer = await withRequestOptions({ isUserAction: true }, request).catch(() => null);
    setAwaited((id) => (id === task.id ? null : id));
    if (!isRefused(answer)) return answer?.data ?? null;
    alertRefusal(answer);
    return null;
  }

  /** Opens what the task asks for. */
  async function perform(task: Task, subjects = subjectOf(task)) {
    const own = (turn.current += 1);
    const { subtype, breed_id } = task;
    let plan = planOf(task);
    if (subtype === 'breed' && breed_id && place !== 'list') {
      const answer = await ask(task, () => TaskService.getPlansEvents(breed_id));
      if (!answer) return;
      plan = answer;
    }

    const work = workOf(task, place, subjects, plan);
    // The week grid has its tasks only in short.
    const whole = work || place !== 'week' ? task : await ask(task, () => TaskService.getById(task.id));
    // Only if no other task was opened while the server was asked.
    if (!whole || own !== turn.current) return;
    if (work) setOpen({ ...work, task, isWork: work.dialog !== 'breeding' });
    else {
      // Only the task of a breeder can have lost its plan. Any other may just have its icon.
      if (subtype === 'breed' && !breed_id && subjects.breeder) AppAlert.show('Failed', lostPlan(place));
      const isWork = hasSubject(subjects) && !(subtype === 'breed' && breed_id);
      setOpen({ dialog: 'form', task: whole, subjects: place === 'week' ? subjects : undefined, isWork });
    }
  }

  /** `done` is the task that the saved work has completed. */
  function finish({ isWork, dialog }: OpenTask, done: Task | null | undefined) {
    if (done && isWork && afterWork && !isClosed(done)) void afterWork(done, dialog);
    else void reload();
  }

  return {
    /** A view that knows the breeder or the litter better than the task does names it. */
    perform: (task: Task, subjects?: TaskSubjects) => void perform(task, subjects),
    edit: (task: Task) => setOpen({ dialog: 'form', task, isWork: false }),
    create: (subjects?: TaskSubjects) => setOpen({ dialog: 'form', subjects, isWork: false }),
    /** What the task needs is still on its way. */
    isAwaited: (task: Task) => task.id === awaited,

    open,
    close: () => setOpen(null),
    /** What the open dialog reports to. */
    stepsOf: (opened: OpenTask) => ({
      afterSave: () => finish(opened, opened.task),
      /** The birth may belong to another task than the opened one, or to none: the user chooses the pair. */
      afterBirth: (done: Task | null) => finish(opened, done),
      /** A task that was moved to another day is still to be done. */
      afterEdit: ({ date }: Pick<Task, 'date'>) =>
        finish(opened, date === opened.task?.date ? opened.task : null),
      afterMissed: () => void reload(),
      birthSave() {
        void reload();
        if (opened.dialog === 'pregnancy check') setOpen({ ...opened, dialog: 'birth', isWork: false });
      },
      showScheduleModal,
      /** Only the dialog in sight closes itself, not one that has already given way to the next. */
      closeModal: () => setOpen((now) => (now === opened ? null : now)),
    }),
    /** Only the list knows what waits in the queue: elsewhere nothing is recorded without a network. */
    queues: place === 'list',
  };
}

export type TaskWorkState = ReturnType<typeof useTaskWork>;

const lostPlan = (place: TaskPlace) =>
  `The attached breed plan for ${place === 'list' ? 'Public' : 'Publick'} test does not exist.`;
