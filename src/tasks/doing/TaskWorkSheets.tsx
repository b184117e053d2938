import type { ReactElement } from 'react';

import { ButcherBreederForm } from '#/breeders/butcher/ButcherBreederForm';
import { BreederWeightSheet } from '#/breeders/weights/BreederWeightSheet';
import { ReportBirthForm } from '#/breeding/birth/ReportBirthForm';
import { PregnancyCheckForm } from '#/breeding/checks/PregnancyCheckForm';
import { ScheduleBreedForm } from '#/breeding/schedule/ScheduleBreedForm';
import { ButcherLitterModal } from '#/litters/butcher/ButcherLitterModal';
import { RecordLitterWeightsScreen } from '#/litters/weights/RecordLitterWeightsScreen';
import { TaskForm } from '#/tasks/form/TaskForm';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import type { OpenTask, TaskWorkState } from './useTaskWork';

/** The sheets in which a view does, changes and creates tasks. */
export function TaskWorkSheets({ work }: { work: TaskWorkState }) {
  const { open } = work;
  const weighed = open?.dialog === 'breeder weights' ? open : null;
  const inSheet = weighed ? null : open;
  return (
    <>
      <BottomSheet height={0.85} visible={inSheet !== null} onClose={work.close}>
        {inSheet && dialogOf(inSheet)}
      </BottomSheet>
      <BreederWeightSheet
        isTask
        breeder={weighed?.breeder}
        closeModal={work.close}
        afterSave={weighed ? work.stepsOf(weighed).afterSave : undefined}
      />
    </>
  );

  function dialogOf(shown: OpenTask): ReactElement | null {
    const { afterSave, afterMissed, birthSave, showScheduleModal, closeModal, ...after } =
      work.stepsOf(shown);
    const steps = { afterSave, closeModal };
    switch (shown.dialog) {
      case 'form':
        return (
          <TaskForm
            {...shown.subjects}
            afterSave={after.afterEdit}
            closeModal={closeModal}
            task={shown.task}
          />
        );
      case 'breeding': {
        const { breeder, plan, task } = shown;
        return (
          <ScheduleBreedForm
            {...steps}
            {...(breeder && { [breeder.sex]: breeder })}
            afterMissed={afterMissed}
            plan={plan}
            task={work.queues ? task : undefined}
          />
        );
      }
      case 'litter weights':
        return (
          <RecordLitterWeightsScreen
            {...steps}
            litter={shown.litter}
            task={work.queues ? shown.task : undefined}
          />
        );
      case 'breeder butchering':
        return <ButcherBreederForm {...steps} breeder={shown.breeder} />;
      case 'litter butchering':
        return <ButcherLitterModal {...steps} litter={shown.litter} />;
      case 'birth':
        return (
          <ReportBirthForm
            afterMissed={afterMissed}
            afterSave={after.afterBirth}
            closeModal={closeModal}
            breedPlanId={shown.task.breed_id ?? undefined}
            showScheduleModal={showScheduleModal}
            task={work.queues ? shown.task : undefined}
          />
        );
      case 'pregnancy check':
        return (
          <PregnancyCheckForm
            afterMissed={afterMissed}
            birthSave={birthSave}
            closeModal={closeModal}
            event={shown.task}
          />
        );
      default:
        return null;
    }
  }
}
