/*
 * Fills the shared butchering form for one cage. The kits come through `cageKits` by cage id, the
 * form hands the kits and a date to `send`, and the answer leads either to a refusal alert or to
 * the steps in `onSaved`.
 */
import { KitService } from '#/api/kits/KitService';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { alertRefusal } from '#/core/requests/refusal';
import { showActiveLitters } from '#/core/showActiveLitters';
import { accountUnit } from '#/core/weights/weightUnits';
import { ButcheringForm } from '#/kits/groups/ButcheringForm';
import { useGroupKits } from '#/kits/groups/useGroupKits';
import { PickerButton } from '#/ui/buttons/PickerButton';
import type { CageFormProps } from './CageFormProps';
import { cageKits } from './cageKits';

/** What a sheet holds to record the butchering of the kits of a cage. */
export function CageButcherModal({ cage, afterSave, closeModal }: CageFormProps) {
  // The whole group is spread into the form first, so the props written after it win over members
  // of the same name.
  const { group } = useGroupKits(cageKits, cage.id);
  return (
    <ButcheringForm
      {...group}
      closeModal={closeModal}
      unit={accountUnit()}
      modes={['Individually', 'Entire Cage']}
      question="How would you like to butcher your cage?"
      send={(kits, date) => KitService.butcherKits({ date, cageId: cage.id, kits })}
      subject={<PickerButton isDisabled title="Cage" value={cage.name} />}
      title="Record Cage Butcher"
      onRefused={(answer) => alertRefusal(answer, 'Failed to save Butcher')}
      onSaved={() => {
        // `afterSave` lets the owner reload its cages, while the `RefreshKits` event reaches
        // screens this form has no link to, such as the kit list of a single cage.
        afterSave();
        closeModal();
        showActiveLitters();
        AppEventBus.publish(EventSubscription.RefreshKits);
        AppAlert.show('Success', 'Butcher save the successfully');
      }}
    />
  );
}
