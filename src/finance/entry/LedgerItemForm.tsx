import { useState } from 'react';

import { allCategories } from '#/finance/categories/allCategories';
import { LedgerCategoryPicker } from '#/finance/categories/LedgerCategoryPicker';
import { ContactPickerModal } from '#/finance/ContactPickerModal';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { DayField } from '#/ui/dates/DayField';
import { ChoiceDialog } from '#/ui/dialogs/ChoiceDialog';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import { PhotoStrip } from '#/ui/photos/PhotoStrip';
import { UploadingOverlay } from '#/ui/photos/UploadingOverlay';
import { BreederOrLitterPickerScreen } from '#/ui/pickers/BreederOrLitterPickerScreen';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { SheetHeader } from '#/ui/sheets/SheetHeader';
import { LinkedCategory } from './LedgerDraft';
import { type LedgerFormParams, useLedgerForm } from './useLedgerForm';

type LedgerItemFormProps = { params: LedgerFormParams; closeModal: () => void };

const kinds = ['Expense', 'Income'] as const;

/** What a sheet holds to enter an income or an expense, or to change one. */
export function LedgerItemForm({ params, closeModal }: LedgerItemFormProps) {
  const form = useLedgerForm(params);
  const { draft, change, category, errorOf, photos, isLocked, isSaving } = form;
  const [chooser, setChooser] = useState<'category' | 'linked' | 'contact' | 'kind' | null>(null);
  const close = () => setChooser(null);
  const { contact, linked, isIncome } = draft;
  const kind = isIncome ? 'Income' : 'Expense';
  const isOfBreeder = category.name === LinkedCategory.Breeder;
  const picker = { selectedId: linked?.id, closeModal: close };

  return (
    <FormFrame
      as="sheet"
      closing="Cancel"
      isLoading={form.isLoading}
      save={{ title: params.ledger ? 'Save changes' : 'Add', isSaving, onPress: form.save }}
      title={`${params.ledger ? 'Edit' : 'New'} Ledger Item`}
      onClose={closeModal}
    >
      {!isIncome && <PhotoStrip disabled={isSaving} photos={photos} />}
      <DayField
        day={draft.date}
        errorMessage={errorOf('date')}
        isError={Boolean(errorOf('date'))}
        title="Date"
        onChange={(date) => change({ date })}
      />
      <AppTextInput
        error={errorOf('name')}
        label="Name"
        value={draft.name}
        onChangeText={(name) => change({ name })}
      />
      <PickerButton
        isDisabled={isLocked}
        title="Category"
        value={category.name}
        onPress={() => setChooser('category')}
      />
      {(isOfBreeder || category.name === LinkedCategory.Litter) && (
        <PickerButton
          isDisabled={isLocked}
          title={category.name}
          value={linked?.searchName}
          onPress={() => setChooser('linked')}
        />
      )}
      <PickerButton
        title="Contact"
        value={contact?.company_name || contact?.name}
        onPress={() => setChooser('contact')}
      />
      <PickerButton title="Type" value={kind} onPress={() => setChooser('kind')} />
      <AppTextInput
        error={errorOf('amount')}
        keyboardType="numeric"
        label="Amount"
        value={String(draft.amount)}
        onChangeText={(amount) => change({ amount })}
      />
      <AppTextInput
        isNewMultiline
        multiline
        label="Notes"
        value={draft.notes}
        onChangeText={(notes) => change({ notes })}
      />

      <BottomSheet
        backCloses={false}
        backdropCloses={false}
        height={0.7}
        visible={chooser === 'category'}
        onClose={close}
      >
        <LedgerCategoryPicker
          as="sheet"
          categories={[allCategories, ...form.categories]}
          header={<SheetHeader right={{ text: 'Cancel', onPress: close }} title="Categories" />}
          selectedId={category.id}
          onSelect={(chosen) => {
            form.chooseCategory(chosen);
            close();
          }}
        />
      </BottomSheet>
      <BottomSheet height={0.7} visible={chooser === 'linked'} onClose={close}>
        {isOfBreeder ? (
          <BreederOrLitterPickerScreen
            {...picker}
            categoryType="Breeders"
            onSelect={(breeder) => change({ linked: breeder })}
          />
        ) : (
          <BreederOrLitterPickerScreen
            {...picker}
            categoryType="Litters"
            onSelect={(litter) => change({ linked: litter })}
          />
        )}
      </BottomSheet>
      <BottomSheet
        backCloses={false}
        backdropCloses={false}
        height={0.9}
        visible={chooser === 'contact'}
        onClose={close}
      >
        <ContactPickerModal
          closeModal={close}
          selectedContactId={contact?.id}
          onSelect={(chosen) => change({ contact: chosen })}
        />
      </BottomSheet>
      <ChoiceDialog
        isChosen={(row) => row === kind}
        label={(row) => row}
        rows={kinds}
        title="Select Type"
        visible={chooser === 'kind'}
        onClose={close}
        onPick={(row) => {
          change({ isIncome: row === 'Income' });
          close();
        }}
      />
      <UploadingOverlay visible={photos.isUploading} />
    </FormFrame>
  );
}
