import { SettingsService } from '#/api/settings/SettingsService';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { askIfOnline } from '#/core/requests/askIfOnline';
import type { BreedChain } from '#/core/settings/BreedChain';
import { readSettings } from '#/core/settings/currentSettings';
import type { UserSettings } from '#/core/settings/UserSettings';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import { SheetHeader } from '#/ui/sheets/SheetHeader';

type TreatmentPresetPickerProps = {
  chosen: string;
  onSelect: (preset: BreedChain) => void;
  closeModal: () => void;
};

const presets: RecordSource<undefined, BreedChain[], UserSettings> = {
  read: async () => (await readSettings())?.treatment_chains ?? null,
  ask: () => askIfOnline(() => SettingsService.getSettings()),
  recordOf: ({ treatment_chains }) => treatment_chains,
};

/** What a sheet holds to choose among the treatments that the user has saved. */
export function TreatmentPresetPicker({ chosen, onSelect, closeModal }: TreatmentPresetPickerProps) {
  const { record, ...list } = useCachedRecord(presets);
  return (
    <PickerPanel
      {...list}
      as="sheet"
      header={
        <SheetHeader right={{ text: 'Cancel', onPress: closeModal }} title="Select Existing Treatment" />
      }
      isChosen={({ name }) => name === chosen}
      label={({ name }) => name}
      rows={record ?? []}
      onPick={onSelect}
    />
  );
}
