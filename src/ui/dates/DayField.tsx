import { type ComponentProps, useEffect, useState } from 'react';

import { type Day, midnight, readDay } from '#/core/dates/Day';
import { needWriting } from '#/core/settings/confirmWriting';
import { DatePickerNew } from './DatePickerNew';

type DayFieldProps = Omit<ComponentProps<typeof DatePickerNew>, 'date' | 'onChange'> & {
  day: Day | null | undefined;
  onChange: (day: Day) => void;
};

/** The date field of the forms, which keep their days as `Day`. */
export function DayField({ day, onChange, ...look }: DayFieldProps) {
  const [isChosen, setChosen] = useState(false);
  useEffect(() => (isChosen ? needWriting() : undefined), [isChosen]);
  return (
    <DatePickerNew
      showCalendar
      showArrow={false}
      {...look}
      date={day && midnight(day)}
      onChange={(text) => {
        const picked = readDay(text);
        if (!picked) return;
        setChosen(true);
        onChange(picked);
      }}
    />
  );
}
