import { RadioRows } from '#/ui/fields/RadioRows';

type GroupModesProps = {
  question: string;
  /** The words for kit by kit, and for all together. */
  modes: readonly [string, string];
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
