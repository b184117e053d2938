import { useState } from 'react';

import type { Contact } from '#/api/finance/Contact';
import type { Litter } from '#/api/litters/Litter';
import { LitterService } from '#/api/litters/LitterService';
import { HelperText } from '#/core/enums/HelperText';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { ContactPickerModal } from '#/finance/ContactPickerModal';
import { KitsSaleForm } from '#/kits/groups/KitsSaleForm';
import { litterKits } from '#/kits/groups/litterKits';
import { litterTitle } from '#/litters/litterTitle';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { BottomSheet } from '#/ui/sheets/BottomSheet';

export type SellLitterFormProps = {
  litter: Litter;
  afterSave: () => unknown;
  closeModal: () => void;
};

/** What a sheet holds to sell the kits of a litter. */
export function SellLitterForm({ litter, afterSave, closeModal }: SellLitterFormProps) {
  const { record: kits, isLoading, hasFailed, reload } = useCachedRecord(litterKits, litter.id);
  const [contact, setContact] = useState<Contact | null>(null);
  const [isChoosing, setChoosing] = useState(false);
  return (
    <>
      <KitsSaleForm
        buyer={
          <PickerButton
            infoview
            helperText={HelperText.Sold}
            title="Sold to"
            value={contact?.name ?? ''}
            onPress={() => setChoosing(true)}
          />
        }
        closeModal={closeModal}
        isLoading={isLoading}
        onRetry={hasFailed && !kits ? reload : undefined}
        kits={kits ?? []}
        modes={['Individually', 'Entire Litter']}
        send={(sold, date) =>
          LitterService.sellKits(litter.id, { date, transfer_to: contact?.email ?? '', kits: sold })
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
      <BottomSheet height={0.9} visible={isChoosing} onClose={() => setChoosing(false)}>
        <ContactPickerModal
          closeModal={() => setChoosing(false)}
          selectedContactId={contact?.id}
          onSelect={setContact}
        />
      </BottomSheet>
    </>
  );
}
