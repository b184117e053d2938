import type { Task } from '#/api/tasks/Task';
import { PlainPart } from '#/ui/core/PlainPart';

export type PregnancyCheckFormProps = {
  /** The task that asked for the check. */
  event: Task;
  /** The check found a birth: the host opens the birth report. */
  birthSave: () => void;
  afterMissed: () => unknown;
  closeModal: () => void;
};

/** Not built yet. */
export function PregnancyCheckForm(_props: PregnancyCheckFormProps) {
  return <PlainPart title="PregnancyCheckForm" />;
}
