import type { Id, Outcome, Paged } from '#/api/records';
import { createOnce } from '#/core/records/createOnce';
import { withLock } from '#/core/records/withLock';
import type { Answer } from '#/core/requests/Answer';
import { del, get, path, post, put } from '#/core/requests/endpoints';
import type { Query } from '#/core/requests/queryStringBuilder';
import { toAccountFormat } from '#/core/requests/toAccountFormat';
import type { Contact } from './Contact';
import type { LedgerEntry, LedgerEntryBody, LedgerPage } from './LedgerEntry';

/** The name for `withLock`, under which changes of this entry wait for each other. */
export const ledgerRecord = (id: Id) => `ledger entry ${id}`;

type ContactBody = Partial<Contact> & Pick<Contact, 'name' | 'type'>;

const addContact = createOnce({
  send: (contact: ContactBody) => post<Contact>('admin/finances/contacts', contact),
  ask: () => LedgerService.getContacts({ all: true }),
  pageOf: ({ contacts }) => (Array.isArray(contacts) ? { data: contacts } : contacts),
  entriesOf: ({ name, email, phone, type }) => ({ name, email, phone, type }),
  savedOf: (contact: Contact) => contact,
  correct: ({ id }, contact) => put(path`admin/finances/contacts/${id}`, { ...contact, id }),
});

/** Income and expenses, and the contacts that they name. */
export const LedgerService = {
  getLedgers: (query: Query) => get<LedgerPage>('admin/ledger/entries', query),
  addNewLedger: createOnce({
    send: (entry: LedgerEntryBody) => post<LedgerEntry>('admin/ledger/entries', entry),
    ask({ date }, page): Promise<Answer<LedgerPage>> {
      const day = String(toAccountFormat('', date));
      return get('admin/ledger/entries', { page, order: 'date|desc', from: day, to: day });
    },
    pageOf: ({ ledger }) => ledger,
    entriesOf: ({ date, name, amount, debit, description }) => ({ date, name, amount, debit, description }),
    savedOf: (entry: LedgerEntry) => entry,
    correct: ({ id }, entry) => put(path`admin/ledger/entries/${id}`, { ...entry, id }),
  }),
  updateLedger: (entry: LedgerEntryBody & { id: Id }) =>
    put<LedgerEntry>(path`admin/ledger/entries/${entry.id}`, entry),
  deleteLedger: (id: Id) => del<Outcome>(path`admin/ledger/entries/${id}`),
  archiveLedger: (id: Id, restore = false) =>
    withLock(ledgerRecord(id), () =>
      post<Outcome>(path`admin/ledger/entries/${id}/archive`, { archived: restore ? 0 : 1 }),
    ),

  createContact: (contact: Pick<Contact, 'name' | 'email' | 'type'>) => addContact(contact),
  /** One page, or one plain list when the query holds `all`. */
  getContacts: (query: Query) =>
    get<{ contacts?: Paged<Contact> | Contact[]; message?: string }>('admin/finances/contacts', query),
  addNewContact: (contact: Omit<Contact, 'id'>) => addContact(contact),
  updateContact: (contact: Contact) => put<Contact>(path`admin/finances/contacts/${contact.id}`, contact),
  deleteContact: (id: Id) => del(path`admin/finances/contacts/${id}`),
  /** The contact says itself, in `archived`, whether it is archived or restored. */
  archiveContact: (contact: Contact) => put<Contact>(path`admin/finances/contacts/${contact.id}`, contact),
};
