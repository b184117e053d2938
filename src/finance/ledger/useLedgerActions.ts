import type { LedgerEntry } from '#/api/finance/LedgerEntry';
import { LedgerService } from '#/api/finance/LedgerService';
import { LedgerFilter } from '#/core/enums/listChoices';
import { ActionType } from '#/core/enums/recordActions';
import { useRemoval } from '#/finance/useRemoval';
import type { useLedgerList } from './useLedgerList';

/** Takes entries out of a ledger and brings them back. */
export function useLedgerActions({ list, type }: ReturnType<typeof useLedgerList>) {
  return useRemoval({
    remove: ({ id }: LedgerEntry) => LedgerService.deleteLedger(id),
    archive: ({ id }) => LedgerService.archiveLedger(id),
    restore: ({ id }) => LedgerService.archiveLedger(id, true),
    isAccepted: (outcome) => Boolean(outcome?.status),
    onDone({ id }, action) {
      // What is archived once more stays in the archive.
      if (type !== LedgerFilter.Enum.Archive || action !== ActionType.Archive) list.takeOut(id);
      // The total has changed too.
      list.reload();
    },
    refusal: (action) => `Failed to ${action} ledger records.`,
    onRefused: list.reload,
  });
}
