import { useState } from 'react';

import type { Contact } from '#/api/finance/Contact';
import { LedgerService } from '#/api/finance/LedgerService';
import { emailMessage } from '#/core/helpers/emailMessage';
import { useSave } from '#/core/hooks/useSave';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FormFrame } from '#/ui/forms/FormFrame';

type AddContactFormProps = { onAdded: (contact: Contact) => void; closeModal: () => void };

/** The quick way to add a contact, by name and address. */
export function AddContactForm({ onAdded, closeModal }: AddContactFormProps) {
  const [name, setName] = useState('');
  const [email, setEmail] = useState('');
  const [isNameMissing, setNameMissing] = useState(false);
  const [emailError, setEmailError] = useState('');

  const { save, isSaving } = useSave({
    check() {
      const error = emailMessage(email);
      setNameMissing(!name);
      setEmailError(error);
      return Boolean(name) && !error;
    },
    request: () => LedgerService.createContact({ name, email, type: 'vendor' }),
    isAccepted: (contact) => Boolean(contact?.id),
    after(contact) {
      if (contact) onAdded(contact);
    },
  });

  return (
    <FormFrame
      as="sheet"
      closing="Cancel"
      save={{ title: 'Add new contact ', isSaving, onPress: () => void save() }}
      title="Add Contact"
      onClose={closeModal}
    >
      <AppTextInput
        autoFocus
        error={isNameMissing && !name ? 'Please enter a name.' : undefined}
        label="Name"
        value={name}
        onChangeText={setName}
      />
      <AppTextInput
        autoCapitalize="none"
        error={emailError}
        keyboardType="email-address"
        label="Email"
        value={email}
        onChangeText={(text) => {
          setEmail(text);
          setEmailError('');
        }}
      />
    </FormFrame>
  );
}
