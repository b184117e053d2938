import type { Litter } from '#/api/litters/Litter';
import { NotesNew } from '#/breeders/notes/NotesNew';
import { ButcherLitterModal } from '#/litters/butcher/ButcherLitterModal';
import { LitterEditorModal } from '#/litters/editor/LitterEditorModal';
import { SellLitterForm } from '#/litters/sale/SellLitterForm';
import { RecordLitterWeightsScreen } from '#/litters/weights/RecordLitterWeightsScreen';
import { FormSheet } from '#/ui/sheets/FormSheet';
import type { LitterForm } from './useLitterActions';

type LitterFormSheetProps = {
  open: { name: LitterForm; litter: Litter } | null;
  onEdited: (litter: Litter) => void;
  afterSave: () => unknown;
  closeModal: () => void;
};

/** The form that a litter's menu has opened. */
export function LitterFormSheet({ open, closeModal, ...props }: LitterFormSheetProps) {
  return (
    <FormSheet
      backCloses={open?.name !== 'Edit'}
      backdropCloses={false}
      draw={(opened, closeForm) => <Form {...props} {...opened} closeModal={closeForm} />}
      open={open}
      onClose={closeModal}
    />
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
