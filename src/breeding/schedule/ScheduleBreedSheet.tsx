import { reloadSchedule } from '#/core/reloadSchedule';
import { FormSheet } from '#/ui/sheets/FormSheet';
import { ScheduleBreedForm } from './ScheduleBreedForm';
import type { BreedingProps } from './useBreeding';

/** Who is known of a breeding before it is entered. */
export type Pairing = Pick<BreedingProps, 'buck' | 'doe' | 'doeArray'>;

type ScheduleBreedSheetProps = Pick<BreedingProps, 'afterSave' | 'closeModal'> & {
  /** The sheet is closed without it. */
  pairing: Pairing | null;
  backCloses?: boolean;
};

/** The form of a new breeding over the screen that offers it. */
export function ScheduleBreedSheet({
  pairing,
  backCloses = !pairing?.doeArray,
  afterSave,
  closeModal,
}: ScheduleBreedSheetProps) {
  function finish() {
    afterSave?.();
    reloadSchedule();
  }
  return (
    // A tap beside the sheet would throw away what was entered.
    <FormSheet
      backCloses={backCloses}
      backdropCloses={false}
      draw={(known, closeForm) => <ScheduleBreedForm {...known} afterSave={finish} closeModal={closeForm} />}
      open={pairing}
      onClose={closeModal}
    />
  );
}
