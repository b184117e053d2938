/*
 * Presets the breed drop-down with its help text and title, leaving a form to supply just the
 * value, its untouched state and a change handler.
 */
import { HelperText } from '#/core/enums/HelperText';

import { AppSearchableDropDown } from './AppSearchableDropDown';

type BreedFieldProps = { value?: string | null; isUntouched?: boolean; onChange: (breed: string) => void };

export function BreedField({ value, isUntouched, onChange }: BreedFieldProps) {
  return (
    <AppSearchableDropDown
      infoview
      helperText={HelperText.Breed}
      isUntouched={isUntouched}
      label="Breed"
      value={value}
      onChangeText={onChange}
    />
  );
}
