import type { Contact } from '#/api/finance/Contact';
import { LedgerService } from '#/api/finance/LedgerService';
import { findListed } from '#/core/records/findListed';
import { saveOver } from '#/core/records/saveOver';
import { contactSource } from './contactSource';

const allContacts = { ask: () => LedgerService.getContacts({ all: true }), pageOf: contactSource.pageOf };

/** Saves a change of a contact, which `change` makes of the record that the server has now. */
export const saveContact = ({ id }: Contact, change: (newest: Contact) => Omit<Contact, 'id'>) =>
  saveOver(
    {
      record: `contact ${id}`,
      ask: () => findListed(id, allContacts, [undefined]),
      send: LedgerService.updateContact,
    },
    (newest) => ({ ...change(newest), id }),
  );
