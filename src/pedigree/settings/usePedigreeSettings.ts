/*
 * Holds an edit of the global pedigree settings and saves it on request. Changes touch only the
 * edit, until one of the two save methods passes the entries on, together with the values they
 * started from, so that only the differences need applying.
 */
import { useState } from 'react';

import { useSave } from '#/core/hooks/useSave';
import { useEdit } from '#/core/records/useEdit';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import type { PedigreeSettings } from '#/core/settings/PedigreeSettings';
import { type FieldName, isShown } from '#/pedigree/card/cardLook';
import { savePedigreeSettings } from './savePedigreeSettings';
import { PedigreeField } from '#/ui/tables/pedigreeChoices';

export type PedigreeSettingsForm = ReturnType<typeof usePedigreeSettings>;

/** The account's pedigree settings while they are changed. No pedigree sees them before the server has them. */
export function usePedigreeSettings(onSave: () => void) {
  const { entries: settings, edit, change: onChange } = useEdit(() => GlobalSettings.PedigreeSettings);
  // Set by the first attempt to save the content, so that the form does not open with an error.
  const [isChecked, setChecked] = useState(false);
  // '6' becomes 6; a missing, empty, zero or non-numeric value becomes undefined.
  const generations = Number(settings.generations) || undefined;

  const { save, isSaving } = useSave<PedigreeSettings>({
    request: (entries) => savePedigreeSettings({ from: edit.from, to: entries }),
    after: onSave,
  });

  return {
    settings,
    onChange,
    toggleSwitch(field: FieldName) {
      // All fields start as true here, because a field missing from existing toggles counts as
      // hidden.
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
