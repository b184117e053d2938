import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Breeder } from '#/api/breeders/Breeder';
import type { Id } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
import { PlainPart } from '#/ui/core/PlainPart';

export type ScheduleBreedFormProps = {
  navigation: AppNavigation;
  buck?: Breeder;
  doe?: Breeder;
  /** The plan that is changed, and the task that asked for it, by which work without a network is kept. */
  plan?: BreedPlan;
  task?: Task;
  afterSave?: (plan?: BreedPlan) => unknown;
  afterMissed?: (planId: Id) => unknown;
  closeModal: () => void;
};

/** Not built yet. */
export function ScheduleBreedForm(_props: ScheduleBreedFormProps) {
  return <PlainPart title="ScheduleBreedForm" />;
}
