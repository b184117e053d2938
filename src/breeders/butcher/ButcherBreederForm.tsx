import type { Breeder } from '#/api/breeders/Breeder';
import { BreederService } from '#/api/breeders/BreederService';
import { isWholeBreeder } from '#/api/breeders/isWholeBreeder';
import type { Id } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { accepted } from '#/core/requests/Answer';
import { FormFrame } from '#/ui/forms/FormFrame';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import { ButcherFields } from './ButcherFields';
import { useButcherEntry } from './useButcherEntry';

export type ButcherBreederFormProps = {
  breeder: Breeder;
  /** The sheet waits for what it starts. */
  afterSave: () => unknown;
  closeModal: () => void;
};

const stored: RecordSource<Id, Breeder> = {
  ask: BreederService.getBreeder,
  recordOf: (breeder) => (breeder.id ? breeder : null),
};

/** What a sheet holds to record that a breeder was butchered. */
export function ButcherBreederForm({ breeder, ...form }: ButcherBreederFormProps) {
  // A task brings its breeder in short, without the weight and its unit.
  const isWhole = isWholeBreeder(breeder);
  const { record, isLoading, reload } = useCachedRecord(
    isWhole ? { ...stored, ask: async () => accepted(breeder) } : stored,
    breeder.id,
  );
  const known = isWhole ? breeder : record;
  if (known) return <ButcherForm {...form} breeder={known} />;
  return (
    <FormFrame
      as="sheet"
      isLoading={isLoading}
      subject={breeder.name}
      title="Butcher Breeder"
      onClose={form.closeModal}
    >
      <LoadFailure what="The breeder" onRetry={reload} />
    </FormFrame>
  );
}

function ButcherForm({ breeder, afterSave, closeModal }: ButcherBreederFormProps) {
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
