import type { Cage } from '#/api/cages/Cage';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { useOwnClose } from '#/ui/sheets/useOwnClose';
import { CageButcherModal } from './CageButcherModal';
import { CageSellModal } from './CageSellModal';
import { CageWeightModal } from './CageWeightModal';

const forms = { Weight: CageWeightModal, Sell: CageSellModal, Butcher: CageButcherModal };

export type CageForm = keyof typeof forms;

type CageFormSheetProps = {
  /** What is recorded of which cage; null while there is nothing. */
  open: { form: CageForm; cage: Cage } | null;
  afterSave: () => void;
  onClose: () => void;
};

/** The sheet that weighs, sells or butchers the kits of a cage. */
export function CageFormSheet({ open, afterSave, onClose }: CageFormSheetProps) {
  const Form = open && forms[open.form];
  const closeModal = useOwnClose(open !== null, onClose);
  return (
    <BottomSheet backdropCloses={false} height={0.9} visible={open !== null} onClose={onClose}>
      {Form && <Form afterSave={afterSave} cage={open.cage} closeModal={closeModal} />}
    </BottomSheet>
  );
}
