import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { today } from '#/core/dates/days';

/** This day. A phone keeps the app open over night, so it is looked up whenever the app comes back into sight. */
export function useToday(): Date {
  const [day, setDay] = useState(today);
  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => state === 'active' && setDay(today()));
    return () => listener.remove();
  }, []);
  return day;
}
