import type { Contact } from '#/api/finance/Contact';
import { LedgerService } from '#/api/finance/LedgerService';
import { ContactFilter, ContactSorting } from '#/core/enums/listChoices';
import { findListed } from '#/core/records/findListed';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { type ContactQuestion, contactSource } from './contactSource';

/** The list of all may lack what is archived. */
const archive: ContactQuestion = {
  search: '',
  filter: ContactFilter.Enum.Archived,
  sorting: ContactSorting.Enum.DateDescending,
};

const allContacts = {
  ask: (question: ContactQuestion | null, page: number) =>
    question ? contactSource.ask(question, page) : LedgerService.getContacts({ all: true }),
  pageOf: contactSource.pageOf,
};

/** Saves a change of a contact, which `change` makes of the record that the server has now. */
export const saveContact = ({ id }: Contact, change: (newest: Contact) => Omit<Contact, 'id'>) =>
  readModifyWrite(
    {
      record: `contact ${id}`,
      ask: () => findListed(id, allContacts, [null, archive]),
      send: LedgerService.updateContact,
    },
    (newest) => ({ ...change(newest), id }),
  );
