import type { Breeder } from '#/api/breeders/Breeder';
import type { ImageRef } from '#/api/images/ImageRef';
import type { Flag, Paged } from '#/api/records';
import type { Day } from '#/core/dates/Day';
import type { Contact } from './Contact';
import type { LedgerCategory } from './LedgerCategory';

/** An income or expense, of the rabbitry or of one breeder or litter. */
export type LedgerEntry = {
  id: number;
  /** A text in the user's date format. */
  date: string;
  name: string;
  category: Pick<LedgerCategory, 'id' | 'name'>;
  associated_id?: number | null;
  associated?: Breeder | null;
  /** 1 for income, 0 for an expense. */
  debit: Flag;
  amount: number | string;
  description?: string | null;
  image?: ImageRef | null;
  images?: ImageRef[] | null;
  contact_id?: number | null;
  contact?: Contact | null;
  archived?: Flag;
};

/** An entry as the form sends it. */
export type LedgerEntryBody = Omit<
  LedgerEntry,
  'date' | 'id' | 'category' | 'associated' | 'contact' | 'archived'
> & {
  id?: number;
  date: Day | string;
  /** Empty when no category is chosen; its name is then "ledger". */
  category_id: number | '';
  category_name: string;
};

export type LedgerPage = {
  ledger?: Paged<LedgerEntry>;
  /** The net amount of all matching entries. */
  total?: number | string;
  message?: string;
};
