import type { ComponentProps } from 'react';

import { type Day, midnight, readDay } from '#/core/dates/Day';
import { DatePickerNew } from './DatePickerNew';

type DayFieldProps = Omit<ComponentProps<typeof DatePickerNew>, 'date' | 'onChange'> & {
  day: Day | null | undefined;
  onChange: (day: Day) => void;
};

/** The date field of the forms, which keep their days as `Day`. */
export function DayField({ day, onChange, ...look }: DayFieldProps) {
  return (
    <DatePickerNew
      showCalendar
      showArrow={false}
      {...look}
      date={day && midnight(day)}
      onChange={(text) => {
        const picked = readDay(text);
        if (picked) onChange(picked);
      }}
    />
  );
}
