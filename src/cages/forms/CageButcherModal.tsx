import { KitService } from '#/api/kits/KitService';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { alertRefusal } from '#/core/requests/refusal';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { showActiveLitters } from '#/kits/actions/showActiveLitters';
import { ButcheringForm } from '#/kits/groups/ButcheringForm';
import type { CageFormProps } from './CageFormProps';
import { cageKits } from './cageKits';

/** What a sheet holds to record the butchering of the kits of a cage. */
export function CageButcherModal({ cage, afterSave, closeModal }: CageFormProps) {
  const { record, isLoading, hasFailed, reload } = useCachedRecord(cageKits, cage.id);
  return (
    <ButcheringForm
      closeModal={closeModal}
      isLoading={isLoading}
      onRetry={hasFailed && !record ? reload : undefined}
      isPounds={GlobalSettings.WeightUnit === 'lbs-oz'}
      kits={record ?? []}
      modes={['Individually', 'Entire Cage']}
      question="How would you like to butcher your cage?"
      send={(kits, date) => KitService.butcherKits({ date, cageId: cage.id, kits })}
      title="Record Cage Butcher"
      onRefused={(answer) => alertRefusal(answer, 'Failed to save Butcher')}
      onSaved={() => {
        afterSave();
        closeModal();
        showActiveLitters();
        AppEventBus.publish(EventSubscription.RefreshKits);
        AppAlert.show('Success', 'Butcher save the successfully');
      }}
    />
  );
}
