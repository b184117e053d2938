import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { Breeder } from '#/api/breeders/Breeder';
import type { Id } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
import { PlainPart } from '#/ui/core/PlainPart';

export type ReportBirthFormProps = {
  navigation: AppNavigation;
  /** The plan whose litter was born; without one the user picks it. */
  breedPlanId?: Id;
  task?: Task;
  isFromSchedule?: boolean;
  /** The doe may be bred again: the host offers to schedule it. */
  showScheduleModal?: (doe: Breeder) => void;
  afterSave?: () => unknown;
  closeModal: () => void;
};

/** Not built yet. */
export function ReportBirthForm(_props: ReportBirthFormProps) {
  return <PlainPart title="ReportBirthForm" />;
}
