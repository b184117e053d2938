import type { LedgerCategoryChoice } from '#/api/finance/LedgerCategory';
import type { LedgerEntry, LedgerPage } from '#/api/finance/LedgerEntry';
import { LedgerService } from '#/api/finance/LedgerService';
import { getLedgers, setLedgers } from '#/api/LocalCache';
import { readIsoDay, userDate } from '#/core/dates/userDate';
import type { LedgerFilter, LedgerSorting } from '#/core/enums/listChoices';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import type { Query } from '#/core/requests/queryStringBuilder';
import { alertRefusal } from '#/core/requests/refusal';
import { ledgerCopyKey } from './ledgerCopyKey';

/** Whose entries are listed, when not all. */
export type LedgerSubject = { type: 'breeder' | 'litter'; id: number };

/** All that the rows of a ledger depend on. */
export type LedgerQuestion = {
  subject: LedgerSubject | null;
  category: LedgerCategoryChoice;
  search: string;
  type: LedgerFilter;
  sorting: LedgerSorting;
  /** The first and the last day, as "YYYY-MM-DD". */
  range: readonly [from: string, to: string] | null;
};

const orders: Record<LedgerSorting, string> = {
  'Date (desc)': 'date|desc',
  'Date (asc)': 'date|asc',
  Name: 'name|asc',
  Category: 'category|asc',
  'Amount (asc)': 'amount|asc',
  'Amount (desc)': 'amount|desc',
};

const types: Record<LedgerFilter, Query> = {
  All: {},
  Income: { debit: '1' },
  Expenses: { debit: '0' },
  Archive: { archived: '1' },
};

export function ledgerQuery(question: LedgerQuestion, page: number): Query {
  const { subject, category, search, type, sorting, range } = question;
  return {
    page,
    associated_type: subject?.type ?? '',
    associated_id: subject?.id ?? '',
    'filters[category]': category.id ?? '',
    searchQuery: search,
    order: orders[sorting],
    ...types[type],
    ...(range && { from: userDate(readIsoDay(range[0])), to: userDate(readIsoDay(range[1])) }),
  };
}

/** Where a ledger gets its entries, and what they come to. */
export const ledgerSource: PagedSource<LedgerEntry, LedgerQuestion, LedgerPage> = {
  pageSize: 20,
  endThreshold: 1,
  ask: (question, page) => LedgerService.getLedgers(ledgerQuery(question, page)),
  pageOf: ({ ledger }) => ledger,
  onRefused: (answer) => alertRefusal(answer),
  copyOf(question) {
    // A few entries must not pass for all of them at the next start.
    if (question.search || question.range) return null;
    const key = ledgerCopyKey(question);
    return {
      async read() {
        const copy = await getLedgers(key);
        return copy && { rows: copy.ledgers, data: { total: copy.total ?? 0 } };
      },
      write: (ledgers, data) =>
        setLedgers({ ledgers, total: data?.total, totalPages: data?.ledger?.last_page }, key),
    };
  },
};
