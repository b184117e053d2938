import { useState } from 'react';

import { type Day, thisDay } from '#/core/dates/Day';
import { BreederStatus, needsStatusDate } from '#/ui/tables/breederChoices';

export type ChosenStatus = { id: number; name: string };

type Options = {
  status: { id?: number };
  date?: Day | null;
  changeStatus: (status: ChosenStatus, date: Day) => void;
};

/** What became of a new breeder, and since when. A day is asked for each time one is needed. */
export function useStatusChoice({ status, date, changeStatus }: Options) {
  const [openedAt] = useState(thisDay);
  const [selectedId, setSelectedId] = useState(status.id);
  const [picked, setPicked] = useState<Day>();
  const selected = BreederStatus.find(({ id }) => id === selectedId);
  const needsDate = !selected || needsStatusDate(selected);

  return {
    choices: BreederStatus.map((choice) => ({ ...choice, isSelected: choice.id === selectedId })),
    select: ({ id }: { id: number }) => setSelectedId(id),
    /** The day is asked for. */
    needsDate,
    date: picked ?? date,
    setDate: setPicked,
    canSave: selected !== undefined && (!needsDate || picked !== undefined),
    save() {
      if (selected) changeStatus({ ...selected }, picked ?? date ?? openedAt);
    },
  };
}
