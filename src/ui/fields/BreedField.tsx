import { HelperText } from '#/core/enums/HelperText';

import { AppSearchableDropDown } from './AppSearchableDropDown';

type BreedFieldProps = { value?: string | null; onChange: (breed: string) => void };

/** The breed of a record, with what it means behind the info icon. */
export function BreedField({ value, onChange }: BreedFieldProps) {
  return (
    <AppSearchableDropDown
      infoview
      helperText={HelperText.Breed}
      label="Breed"
      value={value}
      onChangeText={onChange}
    />
  );
}
