/*
 * Fills the shared weighing form for one cage, which can save in two ways: `sendKits` stores a
 * weight for each kit, `sendTotal` one weighing for the whole cage. Both share the same refusal
 * alert and the same steps after success. The total known so far comes from the cage record and
 * not from the loaded kits.
 */
import { CageCardService } from '#/api/cages/CageCardService';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { alertRefusal } from '#/core/requests/refusal';
import { showActiveLitters } from '#/core/showActiveLitters';
import { accountUnit } from '#/core/weights/weightUnits';
import { KitsWeighingForm } from '#/kits/groups/KitsWeighingForm';
import { useGroupKits } from '#/kits/groups/useGroupKits';
import { PickerButton } from '#/ui/buttons/PickerButton';
import type { CageFormProps } from './CageFormProps';
import { cageKits } from './cageKits';

/** What a sheet holds to weigh the kits of a cage. */
export function CageWeightModal({ cage, afterSave, closeModal }: CageFormProps) {
  // `sendKits` derives `kits_weighed` from the list the form passes to it, so two kits in that
  // list are sent as a count of 2, however many the cage holds.
  const { group } = useGroupKits(cageKits, cage.id);
  return (
    <KitsWeighingForm
      {...group}
      closeModal={closeModal}
      unit={accountUnit()}
      knownTotal={cage.combined_weight}
      labels={{
        total: 'Entire cage Weight',
        count: 'Number of cages weighed',
        average: 'Weight average per cage',
      }}
      modes={['Individually', 'Entire Cage']}
      sendKits={(kits, at) =>
        CageCardService.saveCageAllWeigthData(cage.id, { date: String(at), kits_weighed: kits.length, kits })
      }
      sendTotal={(weighing) => CageCardService.saveCageWeigth(cage.id, weighing)}
      subject={<PickerButton isDisabled title="Cage" value={cage.name} />}
      title="Record Cage Weight"
      onRefused={(answer) => alertRefusal(answer, 'Failed to save the weight try again later')}
      onSaved={() => {
        AppAlert.show('Success', 'Weight saved successfully');
        closeModal();
        afterSave();
        // Tells screens that list kits to load them again; `afterSave` only reaches the owner of
        // the sheet.
        AppEventBus.publish(EventSubscription.RefreshKits);
        showActiveLitters();
      }}
    />
  );
}
