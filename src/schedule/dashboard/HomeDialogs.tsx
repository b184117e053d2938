import { lazy, Suspense } from 'react';

import { AppEventBus, EventSubscription } from '#/core/events';
import { reloadSchedule } from '#/core/reloadSchedule';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { FormSheet } from '#/ui/sheets/FormSheet';

/** What the home screen opens over itself. */
export type HomeDialog = 'breeding' | 'litter' | 'weights' | 'butchering' | 'notifications';

type HomeDialogsProps = {
  navigation: AppNavigation;
  dialog: HomeDialog | null;
  closeModal: () => void;
  /** A litter was added: all that the home screen tells may have changed. */
  onLitterAdded: () => void;
};

// Each is loaded when it is first opened: nobody needs them all on one day.
const ScheduleBreedForm = lazy(async () => ({
  default: (await import('#/breeding/schedule/ScheduleBreedForm')).ScheduleBreedForm,
}));
const AddLitterModal = lazy(async () => ({
  default: (await import('#/litters/editor/AddLitterModal')).AddLitterModal,
}));
const RecordLitterWeightsScreen = lazy(async () => ({
  default: (await import('#/litters/weights/RecordLitterWeightsScreen')).RecordLitterWeightsScreen,
}));
const ButcherLitterModal = lazy(async () => ({
  default: (await import('#/litters/butcher/ButcherLitterModal')).ButcherLitterModal,
}));
const NotificationsModal = lazy(async () => ({
  default: (await import('#/schedule/notifications/NotificationsModal')).NotificationsModal,
}));

/** The sheet that holds one of them at a time. */
export function HomeDialogs({ navigation, dialog, closeModal, onLitterAdded }: HomeDialogsProps) {
  return (
    <FormSheet
      backCloses={dialog !== 'litter'}
      // A tap beside a form would throw away what was typed.
      backdropCloses={dialog === 'notifications'}
      draw={(shown, close) => (
        <Suspense fallback={<ProgressIndicator />}>
          {shown === 'breeding' && <ScheduleBreedForm afterSave={reloadSchedule} closeModal={close} />}
          {shown === 'litter' && (
            <AddLitterModal closeModal={close} loadLitters={onLitterAdded} navigation={navigation} />
          )}
          {shown === 'weights' && <RecordLitterWeightsScreen closeModal={close} />}
          {shown === 'butchering' && (
            <ButcherLitterModal
              afterSave={() => AppEventBus.publish(EventSubscription.RefreshDashboard)}
              closeModal={close}
            />
          )}
          {shown === 'notifications' && <NotificationsModal closeModal={close} />}
        </Suspense>
      )}
      open={dialog}
      onClose={closeModal}
    />
  );
}
