import type { Breeder } from '#/api/breeders/Breeder';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { ButcherBreederForm } from './ButcherBreederForm';

type ButcheringSheetProps = {
  /** Who is butchered; the sheet is closed without one. */
  breeder: Breeder | null;
  afterSave: () => unknown;
  closeModal: () => void;
};

/** The butcher form over the screen that offers it. */
export function ButcheringSheet({ breeder, ...form }: ButcheringSheetProps) {
  return (
    <BottomSheet
      backCloses={false}
      backdropCloses={false}
      height={0.9}
      visible={breeder !== null}
      onClose={form.closeModal}
    >
      {breeder && <ButcherBreederForm breeder={breeder} {...form} />}
    </BottomSheet>
  );
}
