import { RadioRows } from '#/ui/fields/RadioRows';

import type { GroupFormProps } from './GroupFormProps';

type GroupModesProps = {
  question: string;
  modes: GroupFormProps['modes'];
  isTogether: boolean;
  onChange: (isTogether: boolean) => void;
};

/** How the kits of a litter or a cage are weighed, sold or butchered. */
export function GroupModes({ question, modes: [oneByOne, together], isTogether, onChange }: GroupModesProps) {
  return (
    <RadioRows
      label={question}
      options={[
        { value: false, title: oneByOne },
        { value: true, title: together },
      ]}
      value={isTogether}
      onChange={onChange}
    />
  );
}
