import { useState } from 'react';

import { rewriteDays, userPattern } from '#/core/dates/userDate';
import { EventSubscription } from '#/core/events';
import { useAppEvent } from './useAppEvent';

/**
 * `useState` for a day, or for entries with days, as texts. They follow the account when it writes its days in another
 * way. The third value is the pattern that they are written in.
 */
export function useDatedState<Value>(initial: Value | (() => Value)) {
  const [state, setState] = useState(() => ({
    value: initial instanceof Function ? initial() : initial,
    datePattern: userPattern(),
  }));
  const setValue = (next: Value | ((before: Value) => Value)) =>
    setState(({ value, datePattern }) => ({
      value: next instanceof Function ? next(value) : next,
      datePattern,
    }));
  useAppEvent(EventSubscription.DateFormatEvent, () =>
    setState(({ value, datePattern }) => ({
      value: rewriteDays(value, datePattern, userPattern()),
      datePattern: userPattern(),
    })),
  );
  return [state.value, setValue, state.datePattern] as const;
}
