import type { Breeder } from '#/api/breeders/Breeder';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { NotesNew } from './NotesNew';

type NotesSheetProps = {
  /** The sheet is closed without one. */
  breeder: Breeder | null;
  afterSave: () => void;
  closeModal: () => void;
};

/** The notes of a breeder over the list that it is in. */
export function NotesSheet({ breeder, afterSave, closeModal }: NotesSheetProps) {
  return (
    <BottomSheet backdropCloses={false} height={0.9} visible={breeder !== null} onClose={closeModal}>
      {breeder && <NotesNew isFromMenu afterSave={afterSave} breeder={breeder} onCloseModal={closeModal} />}
    </BottomSheet>
  );
}
