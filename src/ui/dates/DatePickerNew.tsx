import { useState } from 'react';

import { today } from '#/core/dates/days';
import { isoDay, userDate } from '#/core/dates/userDate';
import { PickerButton, type PickerButtonProps } from '#/ui/buttons/PickerButton';
import { useDerivedState } from '#/ui/core/useDerivedState';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { DayChooser, type ChooserPage } from './DayChooser';
import { dayOf, type GivenDay } from './dayOf';

type DatePickerNewProps = Pick<
  PickerButtonProps,
  | 'title'
  | 'isDisabled'
  | 'isError'
  | 'errorMessage'
  | 'infoview'
  | 'helperText'
  | 'hideBorder'
  | 'isNew'
  | 'showArrow'
  | 'showCalendar'
  | 'titleColor'
  | 'borderColor'
  | 'containerStyle'
> & {
  date?: GivenDay;
  minDate?: GivenDay;
  /** Gets the day in the account's date format. */
  onChange?: (date: string) => void;
};

/** The date field of the forms. */
export function DatePickerNew(props: DatePickerNewProps) {
  const { date: _, minDate, onChange, ...field } = props;
  const [day, setDay] = useDerivedState(props, ({ date }) => dayOf(date));
  const [isOpen, setOpen] = useState(false);
  const [page, setPage] = useState<ChooserPage>('days');
  const chosen = day ?? today();

  function pick(picked: Date) {
    setDay(picked);
    setOpen(false);
    onChange?.(userDate(picked));
  }

  return (
    <>
      <PickerButton
        {...field}
        value={userDate(day)}
        onPress={() => {
          setPage('days');
          setOpen(true);
        }}
      />
      <BottomSheet
        backCloses={false}
        backdropCloses={false}
        left={page === 'days' ? { text: 'Today', onPress: () => pick(today()) } : undefined}
        right={{ text: 'Cancel', onPress: () => (page === 'days' ? setOpen(false) : setPage('days')) }}
        title={sheetTitle(field.title)}
        visible={isOpen}
        onClose={() => setOpen(false)}
      >
        {/* The key remounts the calendar when the owner passes another day, so that it opens at its month. */}
        <DayChooser
          key={isoDay(chosen)}
          chosen={chosen}
          earliest={dayOf(minDate)}
          isEmpty={!day}
          page={page}
          onChoose={pick}
          onPageChange={setPage}
        />
      </BottomSheet>
    </>
  );
}

function sheetTitle(title?: string) {
  if (!title) return 'Select Date';
  return title.includes('Date') ? title : `${title} Date`;
}
