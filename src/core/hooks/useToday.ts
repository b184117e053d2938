import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

import { today } from '#/core/dates/days';

let day = today();

/** The same object until midnight. */
function thisDay(): Date {
  const now = today();
  if (Number(now) !== Number(day)) day = now;
  return day;
}

/** A clock that waits for midnight would sleep with the device, so the day is looked up every minute. */
function subscribe(onLook: () => void) {
  const clock = setInterval(onLook, 60_000);
  const listener = AppState.addEventListener('change', onLook);
  return () => {
    clearInterval(clock);
    listener.remove();
  };
}

/** This day. A phone keeps the app open over night: whoever shows what is due draws it anew in the morning. */
export const useToday = (): Date => useSyncExternalStore(subscribe, thisDay);
