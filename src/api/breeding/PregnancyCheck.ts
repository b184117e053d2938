import type { Day } from '#/core/dates/Day';

export type PregnancyCheck = {
  date: Day;
  /** The task that asked for the check. */
  event_id: number;
  result: 'pregnant' | 'miss' | 'birth';
};
