import type { WeightUnit } from '#/core/weights/weightUnits';
import type { WeightTexts } from '#/ui/weights/useWeightEntry';
import { WeightEntryField } from '#/ui/weights/WeightEntryField';

/** A weight as it was typed, or the ounces of two fields with their texts. It stays in the unit of its field. */
export type EnteredWeight = { typed: number | string; texts?: WeightTexts; unit: WeightUnit };

type EnteredWeightFieldProps = {
  title: string;
  unit: WeightUnit;
  entered?: EnteredWeight;
  /** What the field shows before. */
  known?: number | string | null;
  onEnter: (weight: EnteredWeight) => void;
};

export function EnteredWeightField({ title, entered, known, onEnter, ...props }: EnteredWeightFieldProps) {
  const unit = entered?.unit ?? props.unit;
  return (
    <WeightEntryField
      isUntouched={!entered}
      title={title}
      unit={unit}
      weight={entered ? entered.typed : known}
      onChange={(typed, texts) => onEnter({ typed, texts, unit })}
    />
  );
}
