import { HelperText } from '#/core/enums/HelperText';

import { AppSearchableDropDown } from './AppSearchableDropDown';

type BreedFieldProps = { value?: string | null; isUntouched?: boolean; onChange: (breed: string) => void };

/** The breed of a record, with what it means behind the info icon. */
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
