import type { Litter } from '#/api/litters/Litter';
import { NotesNew } from '#/breeders/notes/NotesNew';
import { ButcherLitterModal } from '#/litters/butcher/ButcherLitterModal';
import { LitterEditorModal } from '#/litters/editor/LitterEditorModal';
import { SellLitterForm } from '#/litters/sale/SellLitterForm';
import { RecordLitterWeightsScreen } from '#/litters/weights/RecordLitterWeightsScreen';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { useOwnClose } from '#/ui/sheets/useOwnClose';
import type { LitterForm } from './useLitterActions';

type LitterFormSheetProps = {
  open: { name: LitterForm; litter: Litter } | null;
  onEdited: (litter: Litter) => void;
  afterSave: () => unknown;
  closeModal: () => void;
};

/** The form that a litter's menu has opened. */
export function LitterFormSheet({ open, closeModal, ...props }: LitterFormSheetProps) {
  const closeForm = useOwnClose(open !== null, closeModal);
  return (
    <BottomSheet
      backCloses={open?.name !== 'Edit'}
      backdropCloses={false}
      height={0.9}
      visible={open !== null}
      onClose={closeModal}
    >
      {open && <Form {...props} {...open} closeModal={closeForm} />}
    </BottomSheet>
  );
}

type FormProps = Omit<LitterFormSheetProps, 'open'> & { name: LitterForm; litter: Litter };

function Form({ name, litter, onEdited, afterSave, closeModal }: FormProps) {
  const form = { litter, afterSave, closeModal };
  switch (name) {
    case 'Edit':
      return <LitterEditorModal closeModal={closeModal} litter={litter} updateLitterInfo={onEdited} />;
    case 'Weight':
      return <RecordLitterWeightsScreen {...form} />;
    case 'Sell':
      return <SellLitterForm {...form} />;
    case 'Butcher':
      return <ButcherLitterModal {...form} />;
    case 'Notes':
      return <NotesNew afterSave={afterSave} isFromMenu litter={litter} onCloseModal={closeModal} />;
  }
}
