import { useRef, useState } from 'react';

import { rewriteDays, userPattern } from '#/core/dates/userDate';
import { EventSubscription } from '#/core/events';
import { useAppEvent } from './useAppEvent';

/** `useState` for a day, or for entries with days, as texts. They follow the account when it writes its days in another way. */
export function useDatedState<Value>(initial: Value | (() => Value)) {
  const [value, setValue] = useState(initial);
  const pattern = useRef(userPattern());
  useAppEvent(EventSubscription.DateFormatEvent, () => {
    const from = pattern.current;
    pattern.current = userPattern();
    setValue((before) => rewriteDays(before, from, userPattern()));
  });
  return [value, setValue] as const;
}
