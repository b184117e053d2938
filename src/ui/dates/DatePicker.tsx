import { useState } from 'react';

import { addDays, today } from '#/core/dates/days';
import { userDate } from '#/core/dates/userDate';
import { isAndroid } from '#/platform/device';
import { askSystemForDay } from '#/platform/systemDayDialog';
import { PickerButton, type PickerButtonProps } from '#/ui/buttons/PickerButton';
import { useDerivedState } from '#/ui/core/useDerivedState';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { DayChooser, type ChooserPage } from './DayChooser';
import { dayOf, type GivenDay } from './dayOf';

type DatePickerProps = Pick<PickerButtonProps, 'title' | 'isDisabled' | 'isNew' | 'titleColor'> & {
  date?: GivenDay;
  minDate?: GivenDay;
  /** Gets local midnight of the day. */
  onChange?: (day: Date) => void;
};

/** A date field that opens Android's own date dialog. Elsewhere it opens a calendar, where "Done" takes the day. */
export function DatePicker(props: DatePickerProps) {
  const { date: _, minDate, onChange, ...field } = props;
  const [day, setDay] = useDerivedState(props, ({ date }) => dayOf(date));
  const [chosen, setChosen] = useState<Date | null>(null);
  const [page, setPage] = useState<ChooserPage>('days');
  const earliest = dayOf(minDate);

  function pick(picked: Date) {
    setDay(picked);
    onChange?.(picked);
  }

  async function ask() {
    const start = day ?? today();
    if (isAndroid) {
      try {
        const picked = await askSystemForDay(start, earliest ?? new Date(1970, 0, 1));
        if (picked) pick(addDays(picked, 0));
      } catch (error) {
        console.warn('Cannot open date picker', error instanceof Error ? error.message : error);
      }
      return;
    }
    setPage('days');
    setChosen(earliest && earliest > start ? earliest : start);
  }

  return (
    <>
      <PickerButton {...field} showArrow={false} value={userDate(day)} onPress={() => void ask()} />
      <BottomSheet
        isTitleLeft
        title={field.title?.toUpperCase()}
        visible={chosen !== null}
        right={{
          text: 'Done',
          onPress: () => {
            setChosen(null);
            if (chosen) pick(chosen);
          },
        }}
        onClose={() => setChosen(null)}
      >
        {chosen && (
          <DayChooser
            chosen={chosen}
            earliest={earliest}
            page={page}
            onChoose={setChosen}
            onPageChange={setPage}
          />
        )}
      </BottomSheet>
    </>
  );
}
