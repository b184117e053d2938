import { useState } from 'react';

import { ContactType } from '#/core/enums/listChoices';
import { capitalizeFirstLetter } from '#/core/helpers/capitalizeFirstLetter';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { MasterView } from '#/ui/core/MasterView';
import { ChoiceDialog } from '#/ui/dialogs/ChoiceDialog';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { Country } from '#/ui/tables/Country';
import { useContactForm } from './useContactForm';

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

  /** The common part of the fields that hold nothing but text. */
  const field = (
    name: 'name' | 'company_name' | 'address' | 'city' | 'zip_code' | 'notes',
    label: string,
  ) => ({
    label,
    value: draft[name],
    onChangeText: (text: string) => change({ [name]: text }),
  });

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
        <AppTextInput {...field('name', 'Name')} />
        <AppTextInput
          autoCapitalize="none"
          error={errors.email}
          keyboardType="email-address"
          label="Email"
          value={draft.email}
          onChangeText={(email) => change({ email })}
        />
        <PickerButton title="Type" value={type} onPress={() => setChoosingType(true)} />
        <AppTextInput {...field('company_name', 'Company')} />
        <AppTextInput
          error={errors.phone}
          keyboardType="phone-pad"
          label="Phone"
          value={draft.phone}
          onChangeText={(phone) => change({ phone })}
        />
        <AppTextInput {...field('notes', 'Notes')} isNewMultiline multiline />
        <AppTextInput {...field('address', 'Street Address')} />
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
        <AppTextInput {...field('city', 'City')} />
        <AppTextInput {...field('zip_code', 'Zip Code')} />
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
