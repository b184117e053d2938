import { useState } from 'react';

import { BreederService } from '#/api/breeders/BreederService';
import { useSave } from '#/core/hooks/useSave';
import { readSettings } from '#/core/settings/currentSettings';
import { GlobalSettings, setPedigreeSettings } from '#/core/settings/GlobalSettings';
import type { PedigreeSettings } from '#/core/settings/PedigreeSettings';
import { type FieldName, isShown } from '#/pedigree/card/cardLook';
import { PedigreeField } from '#/ui/tables/pedigreeChoices';

export type PedigreeSettingsForm = ReturnType<typeof usePedigreeSettings>;

/** The account's pedigree settings while they are changed. No pedigree sees them before the server has them. */
export function usePedigreeSettings(onSave: () => void) {
  const [settings, setSettings] = useState(GlobalSettings.PedigreeSettings);
  const [isChecked, setChecked] = useState(false);
  const generations = Number(settings.generations) || undefined;
  const onChange = (members: PedigreeSettings) => setSettings((latest) => ({ ...latest, ...members }));

  const { save, isSaving } = useSave<PedigreeSettings>({
    request: async (entries) => {
      const account = await readSettings();
      return BreederService.savePedigreeSettings(account?.user?.id ?? '', entries);
    },
    after(_answer, entries) {
      setPedigreeSettings(entries);
      onSave();
    },
  });

  return {
    settings,
    onChange,
    toggleSwitch(field: FieldName) {
      const toggles = settings.toggles ?? Object.fromEntries(PedigreeField.map(({ name }) => [name, true]));
      onChange({ toggles: { ...toggles, [field]: !isShown(settings, field) } });
    },
    generationError: isChecked && !generations ? 'Select a generation.' : undefined,
    isSaving,
    saveStyle: () => save(settings),
    saveContent() {
      setChecked(true);
      if (generations) void save({ ...settings, generations });
    },
  };
}
