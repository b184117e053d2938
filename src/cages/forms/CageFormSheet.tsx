import type { Cage } from '#/api/cages/Cage';
import { FormSheet } from '#/ui/sheets/FormSheet';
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
  return (
    <FormSheet
      backdropCloses={false}
      draw={({ form, cage }, closeModal) => {
        const Form = forms[form];
        return <Form afterSave={afterSave} cage={cage} closeModal={closeModal} />;
      }}
      open={open}
      onClose={onClose}
    />
  );
}
