/*
 * Keeps the money side of a barn: ledger entries, their categories and the contacts they refer to.
 * Entries hold the ids of category, contact and associated animal, and showEntry resolves them at
 * each answer, so a renamed category or contact shows up in old entries at once. Saving checks the
 * body first and then replaces the stored record whole, carrying over from the old one what the
 * form doesn't send.
 */
import { briefBreeder } from '../answers/briefBreeder';
import { refused } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import type { Contact, LedgerEntry } from '../records/Barn';
import { finds, pageOf, sorted, within } from '../records/pages';
import { flag, isAddress, list, number, text } from '../records/values';

/** The ledger category whose entries belong to a breeder, and the one whose entries belong to a litter. */
const [litterCategory, breederCategory] = [1, 2];

function showEntry(entry: LedgerEntry, { barn, format }: AccountCall) {
  const category = barn.ledgerCategories.get(entry.category_id) ?? {
    id: 0,
    name: 'General',
    description: '',
  };
  // Ids can belong to different kinds of record, so the category decides whether associated_id is
  // looked up among the breeders. For other entries the answer holds the bare id.
  const breeder = entry.category_id === breederCategory ? barn.breeders.get(entry.associated_id) : undefined;
  const images = entry.images.map((image) => format.picture(image, ''));
  return {
    ...entry,
    date: format.day(entry.date),
    amount: entry.amount.toFixed(2),
    category,
    category_name: category.name,
    associated_id: entry.associated_id || null,
    ...(breeder && { associated: briefBreeder(breeder, format) }),
    image: images[0] ?? { delete: false, name: '', oldImage: '', path: '', temp: false },
    images,
    contact: showContact(barn.contacts.get(entry.contact_id), format),
  };
}

const showContact = (contact: Contact | undefined, format: AccountCall['format']) =>
  contact ? { ...contact, created_at: format.stamp(contact.created_at) } : null;

function listEntries(call: AccountCall) {
  const { barn, query, format } = call;
  const [type, associated] = [query.get('associated_type'), number(query.get('associated_id'))];
  const category = number(query.get('filters[category]'));
  // Kept as text, since the string "0" is truthy and so still filters; an absent or empty value
  // lets both income and expenses through.
  const debit = query.get('debit');
  const range = [format.readDay(query.get('from')), format.readDay(query.get('to'))] as const;
  // Matters just when an associated id is given: the entry must then match both the id and the
  // category that goes with the type.
  const linked = type === 'breeder' ? breederCategory : litterCategory;
  const rows = [...barn.ledger.values()].filter(
    (entry) =>
      entry.archived === flag(query.get('archived')) &&
      (!associated || (entry.associated_id === associated && entry.category_id === linked)) &&
      (!category || entry.category_id === category) &&
      (!debit || entry.debit === flag(debit)) &&
      within(entry.date, ...range) &&
      finds(
        query.get('searchQuery'),
        entry.name,
        entry.description,
        barn.contacts.get(entry.contact_id)?.name,
      ),
  );
  // Summed over all rows that pass the filters, before paging, so the total doesn't change from
  // page to page. Debit entries add and the others subtract: 120 in and 45.5 out give "74.50".
  const total = rows.reduce((sum, { debit: income, amount }) => sum + (income ? amount : -amount), 0);
  // Sorting needs plain values under the names the client may order by, above all the category's
  // name in place of its id. The entry rides along and is unwrapped after paging.
  const named = rows.map((entry) => ({
    entry,
    date: entry.date,
    name: entry.name,
    amount: entry.amount,
    category: barn.ledgerCategories.get(entry.category_id)?.name ?? '',
  }));
  const page = pageOf(sorted(named, query.get('order') ?? 'date|desc'), query, 20);
  return {
    ledger: { ...page, data: page.data.map(({ entry }) => showEntry(entry, call)) },
    total: total.toFixed(2),
  };
}

function saveEntry(call: AccountCall, id: number) {
  const { barn, body, format } = call;
  const date = format.readDay(body.date);
  if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
  if (!date) return refused({ date: 'The date is not a valid date.' });
  // Accepts one decimal part after a point or a comma: "12,50" is stored as 12.5. Thousands
  // separators are not understood, so "1,234.50" is refused and "1,234" means 1.234.
  if (!/^-?\d+([.,]\d+)?$/.test(text(body.amount).trim()))
    return refused({ amount: 'The amount must be a number.' });
  // The archived state comes from the stored entry, or is 0 for a new one, because the archive
  // route is what changes it. Images that readPicture gives nothing for are dropped.
  const entry: LedgerEntry = {
    id,
    date,
    name: text(body.name),
    category_id: number(body.category_id),
    associated_id: number(body.associated_id),
    debit: flag(body.debit),
    amount: number(text(body.amount).replace(',', '.')),
    description: text(body.description),
    images: list(body.images).flatMap((image) => format.readPicture(image) ?? []),
    contact_id: number(body.contact_id),
    archived: barn.ledger.get(id)?.archived ?? 0,
  };
  barn.ledger.set(id, entry);
  return showEntry(entry, call);
}

/**
 * The plain text fields of a contact. saveContact copies exactly these names from the body, and
 * the type of its result is derived from them.
 */
const words = [
  'name',
  'email',
  'company_name',
  'phone',
  'notes',
  'address',
  'city',
  'state',
  'country',
  'zip_code',
] as const;

function saveContact({ barn, body, format }: AccountCall, id: number) {
  // Read before the record is replaced, because the creation date, and the archived state if it
  // isn't sent, must survive an update. It is undefined for a new contact.
  const old = barn.contacts.get(id);
  if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
  const email = text(body.email);
  if (email && !isAddress(email)) return refused({ email: 'The email must be a valid email address.' });
  const texts = Object.fromEntries(words.map((name) => [name, text(body[name])])) as Record<
    (typeof words)[number],
    string
  >;
  const contact: Contact = {
    id,
    ...texts,
    type: text(body.type) || 'lead',
    // The form for contacts doesn't send `archived`.
    archived: body.archived === undefined ? (old?.archived ?? 0) : flag(body.archived),
    created_at: old?.created_at ?? format.today,
  };
  barn.contacts.set(id, contact);
  return showContact(contact, format);
}

export const financeRoutes: Routes = {
  'GET admin/ledger/entries': listEntries,
  'POST admin/ledger/entries': (call) => saveEntry(call, call.world.nextId()),
  'PUT admin/ledger/entries/:id': (call) => {
    const id = number(call.params.id);
    return call.barn.ledger.has(id) ? saveEntry(call, id) : undefined;
  },
  'DELETE admin/ledger/entries/:id': ({ barn, params }) => ({
    status: barn.ledger.delete(number(params.id)) ? 1 : 0,
  }),
  'POST admin/ledger/entries/:id/archive': ({ barn, params, body }) => {
    const entry = barn.ledger.get(number(params.id));
    if (entry) entry.archived = flag(body.archived);
    return entry && { status: true };
  },

  'GET admin/ledger/categories': ({ barn }) => ({ categories: [...barn.ledgerCategories.values()] }),
  'POST admin/ledger/categories': ({ barn, body, world }) => {
    if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
    // Categories made here get special 0, which leaves them open to the update and delete routes
    // below; both refuse a category whose special is truthy.
    const category = {
      id: world.nextId(),
      name: text(body.name),
      description: text(body.description),
      special: 0 as const,
    };
    barn.ledgerCategories.set(category.id, category);
    return category;
  },
  'PUT admin/ledger/categories/:id': ({ barn, params, body }) => {
    const category = barn.ledgerCategories.get(number(params.id));
    if (!category) return undefined;
    if (category.special) return refused({ name: 'This category cannot be changed.' });
    if (!text(body.name).trim()) return refused({ name: 'The name field is required.' });
    return Object.assign(category, { name: text(body.name), description: text(body.description) });
  },
  'DELETE admin/ledger/categories/:id': ({ barn, params }) => {
    const id = number(params.id);
    // An unknown id passes this check, and delete then reports false as the status.
    if (barn.ledgerCategories.get(id)?.special) return refused({ name: 'This category cannot be deleted.' });
    return { status: barn.ledgerCategories.delete(id) };
  },

  'GET admin/finances/contacts': ({ barn, query, format }) => {
    const show = (contact: Contact) => showContact(contact, format);
    // The full list includes archived contacts and comes as a bare array, without the paging
    // fields of the answer below.
    if (flag(query.get('all'))) return { contacts: [...barn.contacts.values()].map(show) };
    const rows = [...barn.contacts.values()].filter(
      (contact) =>
        contact.archived === flag(query.get('archived')) &&
        finds(query.get('query'), contact.name, contact.email, contact.company_name, contact.phone),
    );
    // Field and direction arrive as two parameters here, while sorted takes them joined, as in
    // "created_at|desc".
    const order = `${query.get('sort') ?? 'created_at'}|${query.get('order') ?? 'desc'}`;
    const page = pageOf(sorted(rows, order), query);
    return { contacts: { ...page, data: page.data.map(show) } };
  },
  'POST admin/finances/contacts': (call) => saveContact(call, call.world.nextId()),
  'PUT admin/finances/contacts/:id': (call) => {
    const id = number(call.params.id);
    return call.barn.contacts.has(id) ? saveContact(call, id) : undefined;
  },
  'DELETE admin/finances/contacts/:id': ({ barn, params }) => ({
    status: barn.contacts.delete(number(params.id)),
  }),
};
