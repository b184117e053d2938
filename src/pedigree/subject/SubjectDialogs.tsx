import { ButcheringSheet } from '#/breeders/butcher/ButcheringSheet';
import { CardMenu } from '#/breeders/list/CardMenu';
import { ScheduleBreedSheet } from '#/breeding/schedule/ScheduleBreedSheet';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { BusyOverlay } from '#/ui/forms/BusyOverlay';
import { SubjectSaleDialog } from './SubjectSaleDialog';
import type { SubjectActions } from './useSubjectActions';

/** The menu of the breeder whose pedigree is shown, and what its entries ask. */
export function SubjectDialogs({ actions }: { actions: SubjectActions }) {
  const { status } = actions;
  return (
    <>
      <CardMenu {...actions.menu} host="pedigree" />
      <DeleteConfirmationModal {...status.deletion} />
      <SubjectSaleDialog sale={status.sale} />
      <ScheduleBreedSheet {...actions.breeding} />
      <ButcheringSheet {...actions.butchering} />
      <BusyOverlay text="Processing..." visible={status.isProcessing} />
    </>
  );
}
