import { useEffect, useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { BreederService } from '#/api/breeders/BreederService';
import type { IncomingTransfer } from '#/api/breeders/IncomingTransfer';
import { ActionType } from '#/core/enums/recordActions';
import { useOnInvalidate } from '#/core/hooks/useOnInvalidate';
import { alertRefusal, isRefused } from '#/core/requests/refusal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';

type Hooks = {
  /** Shows a breeder that now belongs to this rabbitry. */
  onClaimed: (breeder: Breeder) => void;
  /** Brings the list up to date. */
  reload: () => void;
};

/** The breeders that other account holders have sold to this user, to be claimed or declined. */
export function useIncomingTransfers({ onClaimed, reload }: Hooks) {
  const [transfers, setTransfers] = useState<IncomingTransfer[]>([]);
  const [claimed, setClaimed] = useState<readonly number[]>([]);

  async function load() {
    const answer = await BreederService.getTransferBreeder();
    if (!isRefused(answer)) setTransfers(answer.data?.breeders ?? []);
  }
  // The user has been told of a failure by the client.
  const fetchTransferBreeders = () => void load().catch(() => {});
  useEffect(fetchTransferBreeders, []);
  useOnInvalidate(fetchTransferBreeders);

  const decline = useConfirmedAction({
    run: ({ transfer_id }: IncomingTransfer) => BreederService.declineBreeder(transfer_id),
    onDone({ transfer_id }) {
      setTransfers((all) => all.filter((transfer) => transfer.transfer_id !== transfer_id));
      reload();
      fetchTransferBreeders();
    },
  });

  async function onClimBreeder({ transfer_id }: IncomingTransfer) {
    if (claimed.includes(transfer_id)) return;
    setClaimed((ids) => [...ids, transfer_id]);
    try {
      const answer = await BreederService.climBreeder(transfer_id);
      if (isRefused(answer)) alertRefusal(answer);
      else if (answer.data?.result?.target) onClaimed(answer.data.result.target);
      reload();
      await load();
    } catch {
      // Told by the client. The offer stands and can be claimed again.
    } finally {
      setClaimed((ids) => ids.filter((id) => id !== transfer_id));
    }
  }

  return {
    transfers,
    /** The card shows a spinner in place of "Claim". */
    isClaiming: ({ transfer_id }: IncomingTransfer) => claimed.includes(transfer_id),
    onClimBreeder,
    onDeclineBreeder: decline.ask,
    /** For `ActionConfirmationModal`. */
    question: {
      ...decline.question,
      actionType: ActionType.Decline,
      itemName: decline.target?.name,
      onRequestClose() {
        decline.question.onRequestClose();
        reload();
      },
    },
  };
}
