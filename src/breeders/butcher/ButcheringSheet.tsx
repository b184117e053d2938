import type { Breeder } from '#/api/breeders/Breeder';
import { FormSheet } from '#/ui/sheets/FormSheet';
import { ButcherBreederForm } from './ButcherBreederForm';

type ButcheringSheetProps = {
  /** Who is butchered; the sheet is closed without one. */
  breeder: Breeder | null;
  afterSave: () => unknown;
  closeModal: () => void;
};

/** The butcher form over the screen that offers it. */
export function ButcheringSheet({ breeder, afterSave, closeModal }: ButcheringSheetProps) {
  return (
    <FormSheet
      backCloses={false}
      backdropCloses={false}
      draw={(butchered, close) => (
        <ButcherBreederForm afterSave={afterSave} breeder={butchered} closeModal={close} />
      )}
      open={breeder}
      onClose={closeModal}
    />
  );
}
