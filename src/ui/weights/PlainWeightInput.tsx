import { unitLabel, type WeightUnit } from '#/core/weights/weightUnits';
import { AppTextInput, type AppTextInputProps } from '#/ui/fields/AppTextInput';

type PlainWeightInputProps = Omit<AppTextInputProps, 'unit' | 'keyboardType'> & {
  unit: WeightUnit;
};

/** A weight in a single unit, which stands beside the figure. `WeightInput` takes pounds and ounces. */
export function PlainWeightInput({ unit, label = 'Weight', ...field }: PlainWeightInputProps) {
  return <AppTextInput {...field} keyboardType="numeric" label={label} unit={unitLabel(unit)} />;
}
