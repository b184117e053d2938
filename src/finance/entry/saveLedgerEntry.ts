import type { LedgerEntry, LedgerEntryBody } from '#/api/finance/LedgerEntry';
import { ledgerRecord, LedgerService } from '#/api/finance/LedgerService';
import { isoDay, readUserDate } from '#/core/dates/userDate';
import { LedgerFilter, LedgerSorting } from '#/core/enums/listChoices';
import { findListed } from '#/core/records/findListed';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { allCategories } from '#/finance/categories/allCategories';
import { type LedgerQuestion, ledgerSource } from '#/finance/ledger/ledgerSource';

/** The entry's own day first: the whole ledger may be long. */
function questionsAbout({ date, archived }: LedgerEntry): LedgerQuestion[] {
  const all: LedgerQuestion = {
    subject: null,
    category: allCategories,
    search: '',
    type: LedgerFilter.Enum.All,
    sorting: LedgerSorting.Enum.DateDescending,
    range: null,
  };
  const put = { ...all, type: LedgerFilter.Enum.Archive };
  const [first, second] = archived ? [put, all] : [all, put];
  const day = isoDay(readUserDate(date));
  return [...(day ? [{ ...first, range: [day, day] as const }] : []), first, second];
}

/** Saves a change of an entry, which `change` makes of the entry that the server has now. */
export const saveLedgerEntry = (entry: LedgerEntry, change: (newest: LedgerEntry) => LedgerEntryBody) =>
  readModifyWrite(
    {
      record: ledgerRecord(entry.id),
      ask: () => findListed(entry.id, ledgerSource, questionsAbout(entry)),
      send: LedgerService.updateLedger,
    },
    (newest) => ({ ...change(newest), id: entry.id }),
  );
