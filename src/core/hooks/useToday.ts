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

/** A timer set for midnight would stop while the device sleeps, so the day is checked every minute. */
function subscribe(onLook: () => void) {
  const clock = setInterval(onLook, 60_000);
  const listener = AppState.addEventListener('change', onLook);
  return () => {
    clearInterval(clock);
    listener.remove();
  };
}

/** Today. It changes at midnight, because an app that stays open overnight must show in the morning what is due. */
export const useToday = (): Date => useSyncExternalStore(subscribe, thisDay);
