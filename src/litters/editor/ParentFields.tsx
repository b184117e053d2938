import type { Breeder } from '#/api/breeders/Breeder';
import type { Sex } from '#/api/records';
import { ParentField } from '#/breeding/pickers/ParentField';
import { HelperText } from '#/core/enums/HelperText';

type ParentFieldsProps = {
  parents: Readonly<Partial<Record<Sex, Breeder | null>>>;
  /** What is wrong with the choice of either. */
  errors?: Partial<Record<Sex, string>>;
  onChoose: (chosen: Partial<Record<Sex, Breeder>>) => void;
};

const help = { buck: HelperText.Buck, doe: HelperText.Doe };

/** The father and the mother of a litter. */
export function ParentFields({ parents, errors = {}, onChoose }: ParentFieldsProps) {
  return (['buck', 'doe'] as const).map((sex) => (
    <ParentField
      key={sex}
      errorMessage={errors[sex]}
      help={help[sex]}
      isMissing={Boolean(errors[sex])}
      parent={parents[sex]}
      sex={sex}
      onChoose={(parent) => onChoose({ [sex]: parent })}
    />
  ));
}
