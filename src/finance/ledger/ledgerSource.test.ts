import type { LedgerEntry } from '#/api/finance/LedgerEntry';
import { LedgerFilter, LedgerSorting } from '#/core/enums/listChoices';
import { allCategories } from '#/finance/categories/allCategories';
import { wholeLedgerKey } from './ledgerCopyKey';
import { ledgerQuery, type LedgerQuestion, ledgerSource } from './ledgerSource';

const whole: LedgerQuestion = {
  subject: null,
  category: allCategories,
  search: '',
  type: LedgerFilter.Enum.All,
  sorting: LedgerSorting.Enum.DateDescending,
  range: null,
};
const plain = {
  page: 1,
  associated_type: '',
  associated_id: '',
  'filters[category]': '',
  searchQuery: '',
  order: 'date|desc',
};

test.each<[Partial<LedgerQuestion>, object]>([
  [{}, {}],
  [{ type: 'Income' }, { debit: '1' }],
  [
    { type: 'Expenses', category: { id: 3, name: 'Feed' } },
    { debit: '0', 'filters[category]': 3 },
  ],
  [
    { type: 'Archive', search: 'hay' },
    { archived: '1', searchQuery: 'hay' },
  ],
  [{ range: ['2026-03-01', '2026-03-15'] }, { from: '03/01/2026', to: '03/15/2026' }],
  [
    { subject: { type: 'litter', id: 7 }, sorting: 'Amount (asc)' },
    { associated_type: 'litter', associated_id: 7, order: 'amount|asc' },
  ],
])('%j is asked for', (change, members) => {
  expect(ledgerQuery({ ...whole, ...change }, 1)).toEqual({ ...plain, ...members });
});

test('each list has its own copy, and what is searched or of a few days has none', async () => {
  const hay = { id: 1, name: 'Hay' } as LedgerEntry;
  const copyOf = (change: Partial<LedgerQuestion>) => ledgerSource.copyOf?.({ ...whole, ...change });
  expect(wholeLedgerKey).toBe('AllAllDate (desc)');
  await copyOf({ subject: { type: 'breeder', id: 7 } })?.write([hay], { total: '-85.00' });
  expect(await copyOf({ subject: { type: 'breeder', id: 7 } })?.read()).toEqual({
    rows: [hay],
    data: { total: '-85.00' },
  });
  expect(await copyOf({ subject: { type: 'litter', id: 7 } })?.read()).toBeNull();
  expect(copyOf({ search: 'hay' })).toBeNull();
  expect(copyOf({ range: ['2026-03-01', '2026-03-15'] })).toBeNull();
});
