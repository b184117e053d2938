import type { Id, Outcome, Paged } from '#/api/records';
import { inTurn } from '#/core/records/inTurn';
import { del, get, path, post, put } from '#/core/requests/endpoints';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { Contact } from './Contact';
import type { LedgerEntry, LedgerEntryBody, LedgerPage } from './LedgerEntry';

/** How the changes of one entry are known to each other. */
export const ledgerRecord = (id: Id) => `ledger entry ${id}`;

/** Income and expenses, and the contacts that they name. */
export const LedgerService = {
  getLedgers: (query: Query) => get<LedgerPage>('admin/ledger/entries', query),
  addNewLedger: (entry: LedgerEntryBody) => post<LedgerEntry>('admin/ledger/entries', entry),
  updateLedger: (entry: LedgerEntryBody & { id: Id }) =>
    put<LedgerEntry>(path`admin/ledger/entries/${entry.id}`, entry),
  deleteLedger: (id: Id) => del<Outcome>(path`admin/ledger/entries/${id}`),
  archiveLedger: (id: Id, restore = false) =>
    inTurn(ledgerRecord(id), () =>
      post<Outcome>(path`admin/ledger/entries/${id}/archive`, { archived: restore ? 0 : 1 }),
    ),

  createContact: (contact: Pick<Contact, 'name' | 'email' | 'type'>) =>
    post<Contact>('admin/finances/contacts', contact),
  /** One page, or one plain list when the query holds `all`. */
  getContacts: (query: Query) =>
    get<{ contacts?: Paged<Contact> | Contact[]; message?: string }>('admin/finances/contacts', query),
  addNewContact: (contact: Omit<Contact, 'id'>) => post<Contact>('admin/finances/contacts', contact),
  updateContact: (contact: Contact) => put<Contact>(path`admin/finances/contacts/${contact.id}`, contact),
  deleteContact: (id: Id) => del(path`admin/finances/contacts/${id}`),
  /** The contact says itself, in `archived`, whether it is archived or restored. */
  archiveContact: (contact: Contact) => put<Contact>(path`admin/finances/contacts/${contact.id}`, contact),
};
