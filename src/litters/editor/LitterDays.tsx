import { HelperText } from '#/core/enums/HelperText';
import type { Day } from '#/core/dates/Day';
import { DayField } from '#/ui/dates/DayField';

const titles = { bred: 'Bred', born: 'Born' } as const;
type LitterDay = keyof typeof titles;

type LitterDaysProps = {
  days?: readonly LitterDay[];
  record: Readonly<Record<LitterDay, Day | null>>;
  onChange: (change: Partial<Record<LitterDay, Day>>) => void;
};

/** The days on which a litter's parents met, and on which it was born. */
export function LitterDays({ days = ['bred', 'born'], record, onChange }: LitterDaysProps) {
  return days.map((day) => (
    <DayField
      key={day}
      infoview
      day={record[day]}
      helperText={HelperText[titles[day]]}
      title={titles[day]}
      onChange={(chosen) => onChange({ [day]: chosen })}
    />
  ));
}
