import { reloadSchedule } from '#/core/reloadSchedule';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { useOwnClose } from '#/ui/sheets/useOwnClose';
import { ScheduleBreedForm } from './ScheduleBreedForm';
import type { BreedingProps } from './useBreeding';

/** Who is known of a breeding before it is entered. */
export type Pairing = Pick<BreedingProps, 'buck' | 'doe' | 'doeArray'>;

type ScheduleBreedSheetProps = Pick<BreedingProps, 'afterSave' | 'closeModal'> & {
  /** The sheet is closed without it. */
  pairing: Pairing | null;
};

/** The form of a new breeding over the screen that offers it. */
export function ScheduleBreedSheet({ pairing, afterSave, closeModal }: ScheduleBreedSheetProps) {
  const closeForm = useOwnClose(pairing !== null, closeModal);
  function finish() {
    afterSave?.();
    reloadSchedule();
  }
  return (
    // A tap beside the sheet would throw away what was entered.
    <BottomSheet backdropCloses={false} height={0.9} visible={pairing !== null} onClose={closeModal}>
      {pairing && <ScheduleBreedForm {...pairing} afterSave={finish} closeModal={closeForm} />}
    </BottomSheet>
  );
}
