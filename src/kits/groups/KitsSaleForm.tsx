import type { ReactNode } from 'react';

import { GetGlobalCurrency } from '#/core/helpers/GetGlobalCurrency';
import { DayField } from '#/ui/dates/DayField';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import { SaveBar } from '#/ui/forms/SaveBar';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import type { GroupFormProps } from './GroupFormProps';
import { GroupModes } from './GroupModes';
import { KitEntryCard } from './KitEntryCard';
import { numberIn } from './numberIn';
import { type KitsSaleOptions, useKitsSale } from './useKitsSale';

type KitsSaleFormProps = KitsSaleOptions &
  GroupFormProps & {
    /** The field for who gets them. */
    buyer: ReactNode;
  };

/** What a sheet holds to sell the kits of a litter or a cage. */
export function KitsSaleForm(props: KitsSaleFormProps) {
  const { title, modes, subject, buyer, isLoading, onRetry, closeModal, ...options } = props;
  const form = useKitsSale(options);
  const { kits } = form;
  const isAllSold = kits.every(({ sold_at }) => sold_at);
  const dateField = <DayField day={form.date} title="Date" onChange={form.setDate} />;
  return (
    <FormFrame
      as="sheet"
      closing="Cancel"
      foot={form.canSave && <SaveBar isSaving={form.isSaving} onPress={form.save} />}
      isLoading={isLoading}
      title={title}
      onClose={closeModal}
    >
      <GroupModes
        isTogether={form.isTogether}
        modes={modes}
        question="How would you like to sell your kits?"
        onChange={form.setTogether}
      />
      {subject}
      {form.isTogether ? (
        <>
          <AppTextInput
            error={form.totalError}
            keyboardType="numeric"
            label="Entire sale price"
            value={form.total}
            onChangeText={form.setTotal}
          />
          {dateField}
          <AppTextInput disabled label="Number of kits sold" value={String(form.count)} />
          <AppTextInput disabled label="Average sale per kit" value={form.average} />
          {buyer}
        </>
      ) : (
        <>
          {dateField}
          {buyer}
          {kits.map((kit) => {
            const number = numberIn(kits, kit);
            return (
              <KitEntryCard key={kit.id} kit={kit} number={number} showsWeight={!isAllSold}>
                <AppTextInput
                  bordeView
                  accessibilityLabel={`Price of ${number || 'this kit'}`}
                  disabled={Boolean(kit.sold_at)}
                  isCurrency={kit.sold_at ? undefined : GetGlobalCurrency()}
                  keyboardType="numeric"
                  value={kit.sold_at ? 'Sold' : form.priceOf(kit)}
                  onChangeText={(price) => form.setPrice(kit, price)}
                />
              </KitEntryCard>
            );
          })}
        </>
      )}
      {onRetry && <LoadFailure what="The kits" onRetry={onRetry} />}
    </FormFrame>
  );
}
