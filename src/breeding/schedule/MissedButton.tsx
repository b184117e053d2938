import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Id } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
import { AppAlert } from '#/core/alerts';
import { requireOnline } from '#/core/requests/requireOnline';
import { useSaveOrQueue } from '#/offline/useSaveOrQueue';
import { ActionCreators } from '#/state/ActionCreators';
import { useAppDispatch } from '#/state/store';
import { FormButton } from '#/ui/buttons/FormButton';
import { palette } from '#/ui/core/palette';
import { YesNoDialog } from '#/ui/dialogs/YesNoDialog';

type MissedButtonProps = {
  /** Without a plan the user is asked to choose one. */
  plan: Pick<BreedPlan, 'id' | 'name' | 'searchName'> | null | undefined;
  title?: string;
  progressText?: string;
  /** The task from which this is done; without one it needs a network. */
  task?: Task;
  onMissed: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Marks a breeding as missed: no litter will come of it. */
export function MissedButton({
  plan,
  title = 'MISSED',
  progressText = 'SAVING...',
  task,
  onMissed,
  style,
}: MissedButtonProps) {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const { save, isSaving } = useSaveOrQueue<Id>({
    check: () => Boolean(task) || requireOnline(),
    work: (id, sendOrQueue) =>
      dispatch(ActionCreators.schedule_breed_missed(task ?? null, id, sendOrQueue, plan?.name)),
    after: onMissed,
    afterQueued: onMissed,
  });
  const close = () => setAsking(false);

  return (
    <>
      <FormButton
        background={palette.danger}
        icon="ban"
        isProgress={isSaving}
        progressText={progressText}
        style={style}
        title={title}
        onPress={() => (plan ? setAsking(true) : AppAlert.show('Failed', 'select a Breeders...'))}
      />
      <YesNoDialog
        question="Are you sure you want to mark as missed?"
        subject={plan?.searchName ?? plan?.name}
        visible={isAsking}
        onNo={close}
        onYes={() => {
          close();
          if (plan) void save(plan.id);
        }}
      />
    </>
  );
}
