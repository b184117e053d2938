import { useState } from 'react';

import type { Contact } from '#/api/finance/Contact';
import { HelperText } from '#/core/enums/HelperText';
import { ContactPickerModal } from '#/finance/ContactPickerModal';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { BottomSheet } from '#/ui/sheets/BottomSheet';

type BuyerFieldProps = {
  buyer: Contact | null;
  /** What the form calls the buyer. */
  nameOf: (buyer: Contact) => string;
  onChoose: (buyer: Contact) => void;
};

/** The contact to whom rabbits are sold. */
export function BuyerField({ buyer, nameOf, onChoose }: BuyerFieldProps) {
  const [isChoosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  return (
    <>
      <PickerButton
        infoview
        helperText={HelperText.Sold}
        title="Sold to"
        value={buyer ? nameOf(buyer) : ''}
        onPress={() => setChoosing(true)}
      />
      <BottomSheet height={0.9} visible={isChoosing} onClose={close}>
        <ContactPickerModal closeModal={close} selectedContactId={buyer?.id} onSelect={onChoose} />
      </BottomSheet>
    </>
  );
}
