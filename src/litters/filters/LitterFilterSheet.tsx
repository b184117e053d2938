import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { LitterFilterForm, type LitterFilterFormProps } from './LitterFilterForm';

/** The filter form over the list that it narrows. */
export function LitterFilterSheet({ visible, ...form }: LitterFilterFormProps & { visible: boolean }) {
  return (
    <BottomSheet backdropCloses={false} height={0.8} visible={visible} onClose={form.closeModal}>
      {visible && <LitterFilterForm {...form} />}
    </BottomSheet>
  );
}
