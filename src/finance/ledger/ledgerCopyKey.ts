import { LedgerFilter, LedgerSorting } from '#/core/enums/listChoices';
import { allCategories } from '#/finance/categories/allCategories';
import type { LedgerQuestion } from './ledgerSource';

type Listed = Pick<LedgerQuestion, 'subject' | 'category' | 'type' | 'sorting'>;

/** Names the device's copy of a list of entries. */
export const ledgerCopyKey = ({ subject, category, type, sorting }: Listed) =>
  `${subject ? subject.type + subject.id : category.name}${type}${sorting}`;

/** The copy that the ledger opens with. */
export const wholeLedgerKey = ledgerCopyKey({
  subject: null,
  category: allCategories,
  type: LedgerFilter.Enum.All,
  sorting: LedgerSorting.Enum.DateDescending,
});
