import { ActionType } from '#/core/enums/recordActions';
import { DeathReasonPicker } from '#/kits/deaths/DeathReasonPicker';
import { KitSell } from '#/kits/sale/KitSell';
import { ActionConfirmationModal } from '#/ui/dialogs/ActionConfirmationModal';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { BusyOverlay } from '#/ui/forms/BusyOverlay';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { useOwnClose } from '#/ui/sheets/useOwnClose';
import type { useBreederStatus } from './useBreederStatus';

type StatusDialogsProps = {
  status: ReturnType<typeof useBreederStatus>;
  /** The system's back leaves the form of a sale. */
  backClosesSale?: boolean;
};

/** All that a breeder's change of status asks on its way. */
export function StatusDialogs({ status, backClosesSale = false }: StatusDialogsProps) {
  const { deletion, question, deathReason, sale } = status;
  const closeReason = useOwnClose(deathReason.visible, deathReason.closeModal);
  return (
    <>
      <DeleteConfirmationModal {...deletion} />
      <ActionConfirmationModal {...question} actionType={question.actionType ?? ActionType.None} />
      <BottomSheet height={0.9} visible={deathReason.visible} onClose={closeReason}>
        <DeathReasonPicker {...deathReason} closeModal={closeReason} />
      </BottomSheet>
      <BottomSheet
        backCloses={backClosesSale}
        backdropCloses={false}
        height={0.8}
        visible={sale.visible}
        onClose={sale.closeModal}
      >
        <KitSell {...sale} />
      </BottomSheet>
      <BusyOverlay text="Processing..." visible={status.isProcessing} />
    </>
  );
}
