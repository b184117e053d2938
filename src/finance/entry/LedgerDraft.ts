import type { Breeder } from '#/api/breeders/Breeder';
import { breederLabel } from '#/api/breeders/breederLabel';
import type { Contact } from '#/api/finance/Contact';
import type { LedgerCategory, LedgerCategoryChoice } from '#/api/finance/LedgerCategory';
import type { LedgerEntry, LedgerEntryBody } from '#/api/finance/LedgerEntry';
import { blankImage, type ImageRef } from '#/api/images/ImageRef';
import type { Litter } from '#/api/litters/Litter';
import { litterLabel } from '#/api/litters/litterLabel';
import { type Day, readDay } from '#/core/dates/Day';
import { LedgerType } from '#/core/enums/listChoices';
import { allCategories } from '#/finance/categories/allCategories';

/** What the form is opened for: an entry to change, or a new one, perhaps of a breeder or a litter. */
export type KnownEntry = {
  ledger?: LedgerEntry;
  breeder?: Breeder | null;
  litter?: Litter | null;
  /** The kind of a new entry. */
  type?: string;
};

/** The breeder or litter that an entry is about. */
export type LinkedRecord = { id: number; searchName: string };

/** What the user enters into the form. */
export type LedgerDraft = {
  date: Day | null;
  name: string;
  /** As the server sent it until the user changes it. */
  amount: number | string;
  notes: string;
  isIncome: boolean;
  contact: Contact | null;
  linked: LinkedRecord | null;
  images: readonly ImageRef[];
  /** Once the user has chosen one. */
  category?: LedgerCategoryChoice;
};

/** The categories whose entries are about a record, by their names on the server. */
export const LinkedCategory = { Breeder: 'Breeder', Litter: 'Litter' } as const;

const breederLink = (breeder: Breeder): LinkedRecord => ({
  id: breeder.id,
  searchName: breederLabel(breeder),
});

/** Of a litter's parents the doe comes first. */
export function litterLink(litter: Litter): LinkedRecord {
  const parents = ['doe', 'buck'].flatMap((sex) => litter.parents?.find((one) => one.sex === sex) ?? []);
  const hasName = Boolean(litter.given_id) || parents.length > 0;
  return { id: litter.id, searchName: hasName ? litterLabel({ ...litter, parents }) : '' };
}

function linkOf({ ledger, breeder, litter }: KnownEntry): LinkedRecord | null {
  if (breeder) return breederLink(breeder);
  if (litter) return litterLink(litter);
  if (ledger?.category?.name === LinkedCategory.Breeder && ledger.associated) {
    return breederLink(ledger.associated);
  }
  // Its name may be unknown, and yet the entry stays linked.
  const isLinked = Object.values<string | undefined>(LinkedCategory).includes(ledger?.category?.name);
  return isLinked && ledger?.associated_id ? { id: ledger.associated_id, searchName: '' } : null;
}

export function draftOf(known: KnownEntry): LedgerDraft {
  const { ledger, type } = known;
  return {
    date: readDay(ledger?.date),
    name: ledger?.name ?? '',
    amount: ledger?.amount ?? '',
    notes: ledger?.description ?? '',
    isIncome: ledger ? Boolean(ledger.debit) : type === LedgerType.Enum.Income,
    contact: ledger?.contact ?? null,
    linked: linkOf(known),
    images: ledger?.images ?? [],
  };
}

/** The category of the draft: the chosen one, or the one that follows from what the form is opened for. */
export function categoryOf(
  draft: Pick<LedgerDraft, 'category'>,
  { ledger, breeder, litter }: KnownEntry,
  categories: readonly LedgerCategory[] | null,
): LedgerCategoryChoice {
  if (draft.category) return draft.category;
  const named = (name: string) => categories?.find((category) => category.name === name);
  if (breeder) return named(LinkedCategory.Breeder) ?? { id: 2, name: LinkedCategory.Breeder };
  if (litter) return named(LinkedCategory.Litter) ?? { id: null, name: LinkedCategory.Litter };
  const own = ledger?.category;
  // It may be missing from the list, which is then older than the entry.
  return categories?.find(({ id }) => id === own?.id) ?? (own?.id ? own : allCategories);
}

export const isMissing = (value: unknown) => !String(value ?? '').trim();

/** The entry as the server takes it. */
export function ledgerBody(
  draft: Omit<LedgerDraft, 'date'> & { date: Day | string | null },
  category: LedgerCategoryChoice,
): LedgerEntryBody {
  const { date, name, amount, notes, isIncome, contact, linked, images } = draft;
  const isUngrouped = category.id === null && category.name === allCategories.name;
  return {
    date: date ?? '',
    name,
    category_id: category.id ?? '',
    category_name: isUngrouped ? 'ledger' : category.name,
    associated_id: linked?.id ?? null,
    debit: isIncome ? 1 : 0,
    amount,
    description: notes,
    image: images[0] ?? blankImage,
    images: [...images],
    ...(contact && { contact_id: contact.id }),
  };
}
