import type { Breeder } from '#/api/breeders/Breeder';
import type { Sex } from '#/api/records';
import { ParentField } from '#/breeding/pickers/ParentField';
import { HelperText } from '#/core/enums/HelperText';

type ParentFieldsProps = {
  buck: Breeder | null | undefined;
  doe: Breeder | null | undefined;
  /** What is wrong with the choice of either. */
  errors: Partial<Record<Sex, string>>;
  onChoose: (chosen: { buck: Breeder } | { doe: Breeder }) => void;
};

/** The father and the mother of a litter. */
export function ParentFields({ buck, doe, errors, onChoose }: ParentFieldsProps) {
  return (
    <>
      <ParentField
        errorMessage={errors.buck}
        help={HelperText.Buck}
        isMissing={Boolean(errors.buck)}
        parent={buck}
        sex="buck"
        onChoose={(chosen) => onChoose({ buck: chosen })}
      />
      <ParentField
        errorMessage={errors.doe}
        help={HelperText.Doe}
        isMissing={Boolean(errors.doe)}
        parent={doe}
        sex="doe"
        onChoose={(chosen) => onChoose({ doe: chosen })}
      />
    </>
  );
}
