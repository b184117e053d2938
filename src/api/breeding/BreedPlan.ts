import type { Breeder } from '#/api/breeders/Breeder';
import type { Flag, Id } from '#/api/records';
import type { Task } from '#/api/tasks/Task';
import type { Day } from '#/core/dates/Day';
import type { BreedChain } from '#/core/settings/BreedChain';

/** A breeding of one buck and one doe, with the tasks that its chain created. */
export type BreedPlan = {
  id: number;
  /** A text in the user's date format. */
  date: string;
  name: string;
  /** The buck and the doe, told apart by `sex`. */
  breeders?: Breeder[];
  breed_chain_id?: number | null;
  breed_chain?: BreedChain | null;
  /** 1 while the breeding is still to come. */
  is_future_breeding?: Flag;
  events?: Task[];
  active_events?: Task[];
  birthed?: Flag;
  missed?: Flag;
  /** The plan's label in the pickers. */
  searchName?: string;
};

/** A plan as the breeding forms send it: one doe, or several for one buck. */
export type BreedPlanBody = {
  does?: number[];
  doe?: number;
  buck?: number;
  date: Day | string;
  breed_chain_id?: number | null;
  is_future_breeding: boolean;
  id?: Id;
};
