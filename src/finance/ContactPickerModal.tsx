import { useState } from 'react';

import type { Contact } from '#/api/finance/Contact';
import { LedgerService } from '#/api/finance/LedgerService';
import { getContacts, setContacts } from '#/api/LocalCache';
import { type ListSource, useCachedList } from '#/core/hooks/useCachedList';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { BackHeader } from '#/ui/headers/BackHeader';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { SheetHeader } from '#/ui/sheets/SheetHeader';
import { AddContactForm } from './AddContactForm';
import { contactLabel } from './contactLabel';

export type ContactPickerModalProps = {
  selectedContactId?: number | null;
  onSelect: (contact: Contact) => void;
  closeModal: () => void;
  /** It fills a screen of its own. */
  isScreen?: boolean;
};

type ContactList = { contacts?: Contact[] };

const source: ListSource<undefined, Contact, ContactList, object> = {
  read: getContacts,
  ask: () => LedgerService.getContacts({ all: true }),
  recordOf: (answer: ContactList) => (Array.isArray(answer.contacts) ? answer : null),
  write: setContacts,
  toRows: ({ contacts = [] }) => contacts,
};

/** What a sheet holds to ask for one of the account's contacts, or for a new one. */
export function ContactPickerModal({
  selectedContactId,
  onSelect,
  closeModal,
  isScreen = false,
}: ContactPickerModalProps) {
  const list = useCachedList(source);
  const [isAdding, setAdding] = useState(false);

  function choose(contact: Contact) {
    onSelect(contact);
    closeModal();
  }

  return (
    <PickerPanel
      {...list}
      as={isScreen ? 'screen' : 'sheet'}
      empty="No contacts found"
      header={
        isScreen ? (
          <BackHeader title="Contact" onBack={closeModal} />
        ) : (
          <SheetHeader right={{ text: 'Cancel', onPress: closeModal }} title="Contact" />
        )
      }
      isChosen={({ id }) => id === selectedContactId}
      label={contactLabel}
      search={{ texts: (contact) => [contact.name, contact.email, contactLabel(contact)] }}
      onPick={choose}
    >
      <QuickActionButton onPress={() => setAdding(true)} />
      <BottomSheet animation="fade" height={0.6} visible={isAdding} onClose={() => setAdding(false)}>
        <AddContactForm
          closeModal={() => setAdding(false)}
          onAdded={(contact) => {
            setAdding(false);
            choose(contact);
          }}
        />
      </BottomSheet>
    </PickerPanel>
  );
}
