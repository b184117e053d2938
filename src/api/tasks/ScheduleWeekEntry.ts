import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import type { Task } from './Task';

/** The tasks of one week, in short. The dates are texts in the user's date format. */
export type ScheduleWeekEntry = {
  start_date: string;
  end_date: string;
  count?: number;
  /** One task of that week. */
  event?: Task | null;
};

/** What the week grid gets: weeks, or the breeders or litters each with theirs. */
export type ScheduleWeeks =
  | ScheduleWeekEntry[]
  | {
      breeders?: (Breeder & { events?: ScheduleWeekEntry[] })[];
      litters?: (Litter & { events?: ScheduleWeekEntry[] })[];
      message?: string;
    };
