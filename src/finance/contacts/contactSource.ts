import type { Contact } from '#/api/finance/Contact';
import { LedgerService } from '#/api/finance/LedgerService';
import { getContactsMain, setContactsMain } from '#/api/LocalCache';
import type { Paged } from '#/api/records';
import { ContactFilter, type ContactSorting } from '#/core/enums/listChoices';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import { alertRefusal } from '#/core/requests/refusal';

/** All that the rows of the contacts list depend on. */
export type ContactQuestion = {
  search: string;
  /** One of the labels of `ContactFilter`. */
  filter: string;
  sorting: ContactSorting;
};

type ContactPage = { contacts?: Paged<Contact> | Contact[]; message?: string };

const orders: Record<ContactSorting, string> = { 'Date (desc)': 'desc', 'Date (asc)': 'asc' };

/** Where the contacts list gets its rows. */
export const contactSource: PagedSource<Contact, ContactQuestion, ContactPage> = {
  pageSize: 10,
  endThreshold: 1,
  ask: ({ search, filter, sorting }, page) =>
    LedgerService.getContacts({
      page,
      query: search,
      archived: filter === ContactFilter.Enum.Archived,
      sort: 'created_at',
      order: orders[sorting],
    }),
  pageOf: ({ contacts }) => (Array.isArray(contacts) ? { data: contacts } : contacts),
  onRefused: (answer) => alertRefusal(answer),
  copyOf({ search, filter, sorting }) {
    if (search) return null;
    const key = filter + orders[sorting];
    return { read: () => getContactsMain(key), write: (contacts) => setContactsMain(contacts, key) };
  },
};
