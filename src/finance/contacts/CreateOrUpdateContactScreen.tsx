import { useState } from 'react';

import { ContactType } from '#/core/enums/listChoices';
import { capitalizeFirstLetter } from '#/core/helpers/capitalizeFirstLetter';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { MasterView } from '#/ui/core/MasterView';
import { ChoiceDialog } from '#/ui/dialogs/ChoiceDialog';
import { type RecordTextField, RecordTextFields } from '#/ui/fields/RecordTextFields';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { Country } from '#/ui/tables/Country';
import { type ContactDraft, useContactForm } from './useContactForm';

const { Lead, Vendor, Customer } = ContactType.Enum;
const types = [Lead, Vendor, Customer];

/** Adds a customer, vendor or lead, or changes one. */
export function CreateOrUpdateContactScreen({ navigation, route }: ScreenProps<'CreateOrUpdateContact'>) {
  const { contact, loadContact } = route.params ?? {};
  const [isChoosingType, setChoosingType] = useState(false);
  const form = useContactForm({
    contact,
    onSaved(saved) {
      loadContact?.(saved);
      navigation.goBack();
    },
  });
  const { draft, errors, change } = form;
  const type = capitalizeFirstLetter(draft.type ?? '');

  const texts = (fields: RecordTextField<keyof ContactDraft>[]) => (
    <RecordTextFields fields={fields} record={draft} onChange={(key, text) => change({ [key]: text })} />
  );

  async function chooseState() {
    if (!draft.country) return;
    const options = await form.findStates(draft.country);
    if (!options.length) return;
    navigation.navigate('Picker', {
      title: 'Select State',
      options,
      selectedOption: { name: draft.state },
      changeOption: ({ name }) => change({ state: name }),
    });
  }

  return (
    <MasterView>
      <FormFrame
        as="screen"
        save={{ isSaving: form.isSaving, isDisabled: !form.canSave, onPress: form.save }}
        title={`${contact ? 'Edit' : 'New'} Contact`}
        onClose={navigation.goBack}
      >
        {texts([
          { key: 'name', label: 'Name' },
          {
            key: 'email',
            label: 'Email',
            error: errors.email,
            autoCapitalize: 'none',
            keyboardType: 'email-address',
          },
        ])}
        <PickerButton title="Type" value={type} onPress={() => setChoosingType(true)} />
        {texts([
          { key: 'company_name', label: 'Company' },
          { key: 'phone', label: 'Phone', error: errors.phone, keyboardType: 'phone-pad' },
          { key: 'notes', label: 'Notes', isNewMultiline: true, multiline: true },
          { key: 'address', label: 'Street Address' },
        ])}
        <PickerButton
          title="Country"
          value={draft.country}
          onPress={() =>
            navigation.navigate('Picker', {
              title: 'Select Country',
              options: Country,
              selectedOption: { name: draft.country },
              changeOption: ({ name }) => form.chooseCountry(name),
            })
          }
        />
        <PickerButton
          errorMessage={form.stateError}
          isError={Boolean(form.stateError)}
          title="State / Province"
          value={draft.state}
          onPress={() => void chooseState()}
        />
        {texts([
          { key: 'city', label: 'City' },
          { key: 'zip_code', label: 'Zip Code' },
        ])}
      </FormFrame>
      <ChoiceDialog
        isChosen={(row) => row === type}
        label={(row) => row}
        rows={types}
        title="Type"
        visible={isChoosingType}
        onClose={() => setChoosingType(false)}
        onPick={(row) => {
          change({ type: row.toLowerCase() as Lowercase<typeof row> });
          setChoosingType(false);
        }}
      />
    </MasterView>
  );
}
