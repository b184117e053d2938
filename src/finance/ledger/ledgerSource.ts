import type { LedgerCategoryChoice } from '#/api/finance/LedgerCategory';
import type { LedgerEntry, LedgerPage } from '#/api/finance/LedgerEntry';
import { LedgerService } from '#/api/finance/LedgerService';
import { getLedgers, setLedgers } from '#/api/LocalCache';
import { readIsoDay, userDate } from '#/core/dates/userDate';
import { LedgerFilter, LedgerSorting } from '#/core/enums/listChoices';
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
  /** One of the labels of `LedgerFilter`. */
  type: string;
  /** One of the labels of `LedgerSorting`. */
  sorting: string;
  /** The first and the last day, as "YYYY-MM-DD". */
  range: readonly [from: string, to: string] | null;
};

const labels = LedgerSorting.Enum;

const orders: Record<string, string> = {
  [labels.DateDescending]: 'date|desc',
  [labels.DateAscending]: 'date|asc',
  [labels.Name]: 'name|asc',
  [labels.Category]: 'category|asc',
  [labels.AmountAscending]: 'amount|asc',
  [labels.AmountDescending]: 'amount|desc',
};

const types: Record<string, Query> = {
  [LedgerFilter.Enum.Income]: { debit: '1' },
  [LedgerFilter.Enum.Expenses]: { debit: '0' },
  [LedgerFilter.Enum.Archive]: { archived: '1' },
};

export function ledgerQuery(question: LedgerQuestion, page: number): Query {
  const { subject, category, search, type, sorting, range } = question;
  return {
    page,
    associated_type: subject?.type ?? '',
    associated_id: subject?.id ?? '',
    'filters[category]': category.id ?? '',
    searchQuery: search,
    order: orders[sorting] ?? 'date|desc',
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
