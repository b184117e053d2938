import type { Breeder } from '#/api/breeders/Breeder';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { ChainPreview } from '#/api/breeding/ChainPreview';
import type { Kit } from '#/api/kits/Kit';
import type { Litter } from '#/api/litters/Litter';
import type { Flag } from '#/api/records';
import type { Day, WithDays } from '#/core/dates/Day';

export type TaskSubject = 'general' | 'breeder' | 'litter';

/** A task of the user, of a breeder or of a litter. */
export type Task = {
  id: number;
  name: string;
  /** A text in the user's date format. */
  date: string;
  type: TaskSubject;
  /** The kind of work, such as "breed", "birth", "check", "weigh" or "butch". */
  subtype?: string | null;
  /** The icon's class, such as "fa-cutlery bg-red". */
  icon?: string | null;
  /** How often the task returns: 1 once, 2 weekly, 3 every other week, 4 monthly. */
  recurring?: number | string | null;
  notes?: string | null;
  closed?: Flag | null;
  archived?: Flag | null;

  /** The task belongs to the first of them. */
  breeders?: Breeder[] | null;
  litters?: Litter[] | null;
  holderName?: string | null;
  relation?: { id: number | string } | null;
  type_id?: number | string | null;
  type_changed?: boolean;
  litter_id?: number | null;

  /** The breeding plan that the task belongs to, to be found in `breed`. */
  breed_id?: number | null;
  breed?: BreedPlan[] | null;
  /** What the chains of that plan would schedule. */
  items?: ChainPreview[] | null;
  /** The weigh records of the litter, on a weighing task. */
  kits?: Kit[] | null;
};

/** A task as the form creates it. */
export type NewTask = Pick<
  Task,
  'name' | 'recurring' | 'type' | 'icon' | 'relation' | 'notes' | 'type_id'
> & {
  date: Day;
};

/** A changed task as a save sends it: the whole record. */
export type TaskBody = WithDays<Task, 'date'>;

/** A task that the user has been notified of. */
export type TaskNotification = Task & {
  notification_id: number;
  seen?: Flag | boolean;
  read?: Flag | boolean;
};
