import { useState } from 'react';

import type { Contact } from '#/api/finance/Contact';
import type { Litter } from '#/api/litters/Litter';
import { LitterService } from '#/api/litters/LitterService';
import { AppEventBus, EventSubscription } from '#/core/events';
import { KitsSaleForm } from '#/kits/groups/KitsSaleForm';
import { litterKits } from '#/kits/groups/litterKits';
import { useGroupKits } from '#/kits/groups/useGroupKits';
import { BuyerField } from '#/kits/sale/BuyerField';
import { litterTitle } from '#/litters/litterTitle';
import { PickerButton } from '#/ui/buttons/PickerButton';

type SellLitterFormProps = {
  litter: Litter;
  afterSave: () => unknown;
  closeModal: () => void;
};

/** What a sheet holds to sell the kits of a litter. */
export function SellLitterForm({ litter, afterSave, closeModal }: SellLitterFormProps) {
  const { group } = useGroupKits(litterKits, litter.id);
  const [buyer, setBuyer] = useState<Contact | null>(null);
  return (
    <KitsSaleForm
      {...group}
      buyer={<BuyerField buyer={buyer} nameOf={({ name }) => name} onChoose={setBuyer} />}
      sendsWeighings
      closeModal={closeModal}
      modes={['Individually', 'Entire Litter']}
      send={(sold, date) =>
        LitterService.sellKits(litter.id, { date, transfer_to: buyer?.email ?? '', kits: sold })
      }
      subject={<PickerButton isDisabled title="Litter" value={litterTitle(litter)} />}
      title="Sell Litter"
      onSaved={async () => {
        await afterSave();
        AppEventBus.publish(EventSubscription.RefreshKits);
        AppEventBus.publish(EventSubscription.RefreshLitters, { type: 'Active' });
        closeModal();
      }}
    />
  );
}
