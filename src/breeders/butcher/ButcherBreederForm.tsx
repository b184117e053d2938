import type { Breeder } from '#/api/breeders/Breeder';
import { AppAlert } from '#/core/alerts';
import { FormFrame } from '#/ui/forms/FormFrame';
import { ButcherFields } from './ButcherFields';
import { useButcherEntry } from './useButcherEntry';

export type ButcherBreederFormProps = {
  breeder: Breeder;
  /** The sheet waits for what it starts. */
  afterSave: () => unknown;
  closeModal: () => void;
};

/** What a sheet holds to record that a breeder was butchered. */
export function ButcherBreederForm({ breeder, afterSave, closeModal }: ButcherBreederFormProps) {
  const entry = useButcherEntry({
    breeder,
    empty: '',
    async onSaved() {
      await afterSave();
      AppAlert.show('Success', `${breeder.name} has been butchered.`);
      closeModal();
    },
  });
  return (
    <FormFrame
      as="sheet"
      save={{ title: 'SAVE', isSaving: entry.isSaving, onPress: () => void entry.save() }}
      subject={breeder.name}
      title="Butcher Breeder"
      onClose={closeModal}
    >
      <ButcherFields breeder={breeder} entry={entry} as="sheet" />
    </FormFrame>
  );
}
