/*
 * Fills the shared sale form for one cage and adds a field for the buyer's address. The form's
 * `check` asks about a transfer using the first kit only, and passes without asking when there is
 * no kit. `send` then saves the sale, which counts as done only if the answer has a truthy
 * `status`; otherwise the refusal alert appears and the sheet stays open.
 */
import { useState } from 'react';

import { CageCardService } from '#/api/cages/CageCardService';
import { AppAlert } from '#/core/alerts';
import { HelperText } from '#/core/enums/HelperText';
import { AppEventBus, EventSubscription } from '#/core/events';
import { alertRefusal } from '#/core/requests/refusal';
import { KitsSaleForm } from '#/kits/groups/KitsSaleForm';
import { useGroupKits } from '#/kits/groups/useGroupKits';
import { canTransfer } from '#/kits/sale/canTransfer';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import type { CageFormProps } from './CageFormProps';
import { cageKits } from './cageKits';

/**
 * Handed to `canTransfer` as the message for an address that is turned down; in that case nothing
 * is sent to be saved.
 */
const tellNoTransfer = () => AppAlert.show('Failed', 'Failed to Transferrable mail');

/** What a sheet holds to sell the kits of a cage. */
export function CageSellModal({ cage, afterSave, closeModal }: CageFormProps) {
  const { group } = useGroupKits(cageKits, cage.id);
  // Keeps the text as typed, since trimming it here would remove a space while the user is still
  // typing.
  const [address, setAddress] = useState('');
  // `check` and `send` both take this trimmed value; a field holding only spaces counts as no
  // address and gives ''.
  const email = address.trim();
  return (
    <KitsSaleForm
      {...group}
      buyer={
        <AppTextInput
          infoview
          autoCapitalize="none"
          helperText={HelperText.Sold}
          keyboardType="email-address"
          label="Transfer To"
          value={address}
          onChangeText={setAddress}
        />
      }
      // Also without an address: the server decides whether kits can be sold to nobody.
      check={([kit]) => !kit || canTransfer([kit.id], email, false, tellNoTransfer)}
      closeModal={closeModal}
      isAccepted={(data) => Boolean(data?.status)}
      modes={['Individually Kits', 'Entire Cage']}
      send={(kits, date) => CageCardService.saveCage(cage.id, { date, transfer_to: email, kits })}
      subject={<PickerButton isDisabled title="Cage" value={cage.name} />}
      title="Record Cage Sell"
      onRefused={(answer) => alertRefusal(answer, 'Failed to save the sell try again later')}
      onSaved={() => {
        AppAlert.show('Success', 'sell save the successfully');
        afterSave();
        closeModal();
        // A sale changes kits and litters alike, so both events go out, the second for the active
        // litters.
        AppEventBus.publish(EventSubscription.RefreshKits);
        AppEventBus.publish(EventSubscription.RefreshLitters, { type: 'Active' });
      }}
    />
  );
}
