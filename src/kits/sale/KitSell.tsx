import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Contact } from '#/api/finance/Contact';
import type { Id } from '#/api/records';
import type { Day } from '#/core/dates/Day';
import { checkFigures } from '#/core/figures/checkFigures';
import { readFigure } from '#/core/figures/readFigure';
import { runSave } from '#/core/hooks/runSave';
import { useUnsavedChanges } from '#/core/hooks/useUnsavedChanges';
import { contactLabel } from '#/finance/contactLabel';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { DayField } from '#/ui/dates/DayField';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import { BuyerField } from './BuyerField';
import { SaleConfirmation } from './SaleConfirmation';
import { canTransfer } from './canTransfer';

type Rabbit = { id: Id; name?: string | null; given_id?: string | null };

export type KitSellProps = {
  /** What is sold: a kit, a breeder, or several. */
  kits: Rabbit | readonly Rabbit[] | null;
  isBreeder?: boolean;
  /**
   * Records the sale; the day is null when none was picked, as always for kits. The form stays open, with its entries,
   * when this resolves with false.
   */
  afterSave: (email: string | undefined, price: string, date: Day | null) => unknown;
  closeModal: () => void;
};

/** What a sheet holds to sell rabbits, and to offer their records to the buyer. */
export function KitSell({ kits, isBreeder = false, afterSave, closeModal }: KitSellProps) {
  const [price, setPrice] = useState('');
  const [date, setDate] = useState<Day | null>(null);
  const [buyer, setBuyer] = useState<Contact | null>(null);
  const [isPriceMissing, setPriceMissing] = useState(false);
  const [isConfirming, setConfirming] = useState(false);
  const [isSaving, setSaving] = useState(false);
  const typed = useUnsavedChanges();
  const rabbits = [kits ?? []].flat();
  const name = nameOf(rabbits, isBreeder);
  // Without an address the records stay here.
  const email = buyer?.email || undefined;

  async function sell() {
    const ids = rabbits.map(({ id }) => id);
    if (email && !(await canTransfer(ids, email, isBreeder))) return false;
    if ((await afterSave(email, readFigure(price, 'money') ?? '', date)) === false) return false;
    setConfirming(false);
    closeModal();
    return true;
  }

  async function confirm() {
    setSaving(true);
    try {
      await runSave(typed, sell);
    } finally {
      setSaving(false);
    }
  }

  function askToConfirm() {
    if (!price.trim()) setPriceMissing(true);
    else if (checkFigures('money', price)) setConfirming(true);
  }

  return (
    <>
      <FormFrame
        as="sheet"
        closing="Cancel"
        save={{ title: 'Mark as Sold', isSaving, onPress: askToConfirm }}
        title={`Mark ${name} as Sold`}
        onClose={closeModal}
      >
        <AppTextInput
          autoFocus
          error={isPriceMissing && !price.trim() ? 'Sale price is mandatory.' : undefined}
          keyboardType="numeric"
          label="Sale Price *"
          value={price}
          onChangeText={setPrice}
        />
        {/* The server notes the day on which it hears of a kit's sale. */}
        {isBreeder && <DayField day={date} title="Sale Date" onChange={setDate} />}
        <BuyerField
          buyer={buyer}
          nameOf={contactLabel}
          onChoose={(contact) => {
            setBuyer(contact);
            setPriceMissing(false);
          }}
        />
        <AppText style={styles.hint}>
          Select the email address of the person you are transferring the rabbit to.
        </AppText>
      </FormFrame>
      <SaleConfirmation
        email={buyer ? (buyer.email ?? '') : undefined}
        isSaving={isSaving}
        name={name}
        visible={isConfirming}
        onCancel={() => setConfirming(false)}
        onConfirm={() => void confirm()}
      />
    </>
  );
}

function nameOf(rabbits: readonly Rabbit[], isBreeder: boolean): string {
  const [first, ...others] = rabbits;
  if (others.length > 0) return `${rabbits.length} ${isBreeder ? 'Breeders' : 'Kits'}`;
  return first?.name || first?.given_id || '';
}

const styles = StyleSheet.create({
  hint: { marginTop: 12, fontSize: 13, lineHeight: 18, color: palette.muted },
});
