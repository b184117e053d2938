import type { Breeder } from '#/api/breeders/Breeder';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { useOwnClose } from '#/ui/sheets/useOwnClose';
import { ButcherBreederForm } from './ButcherBreederForm';

type ButcheringSheetProps = {
  /** Who is butchered; the sheet is closed without one. */
  breeder: Breeder | null;
  afterSave: () => unknown;
  closeModal: () => void;
};

/** The butcher form over the screen that offers it. */
export function ButcheringSheet({ breeder, afterSave, ...props }: ButcheringSheetProps) {
  const closeModal = useOwnClose(breeder !== null, props.closeModal);
  return (
    <BottomSheet
      backCloses={false}
      backdropCloses={false}
      height={0.9}
      visible={breeder !== null}
      onClose={closeModal}
    >
      {breeder && <ButcherBreederForm afterSave={afterSave} breeder={breeder} closeModal={closeModal} />}
    </BottomSheet>
  );
}
