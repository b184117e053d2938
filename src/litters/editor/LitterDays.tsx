import { HelperText } from '#/core/enums/HelperText';
import { DatePickerNew } from '#/ui/dates/DatePickerNew';

const titles = { bred: 'Bred', born: 'Born' } as const;
type LitterDay = keyof typeof titles;

type LitterDaysProps = {
  days?: readonly LitterDay[];
  /** Texts in the user's date format. */
  record: Readonly<Record<LitterDay, string>>;
  onChange: (change: Partial<Record<LitterDay, string>>) => void;
};

/** The days on which a litter's parents met, and on which it was born. */
export function LitterDays({ days = ['bred', 'born'], record, onChange }: LitterDaysProps) {
  return days.map((day) => (
    <DatePickerNew
      key={day}
      infoview
      showCalendar
      date={record[day]}
      helperText={HelperText[titles[day]]}
      showArrow={false}
      title={titles[day]}
      onChange={(date) => onChange({ [day]: date })}
    />
  ));
}
