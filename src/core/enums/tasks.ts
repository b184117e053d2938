/** Task lists by name; "general", "breeder" and "litter" are also a task's `type` on the server. */
export const TaskTypes = {
  Types: [
    'active',
    'all',
    'general',
    'breeder',
    'litter',
    'archived',
    'plans',
    'plans - Missed',
    'plans - Birthed',
  ],
  Active: 'active',
  All: 'all',
  General: 'general',
  Breeder: 'breeder',
  Litter: 'litter',
  /** The list of one week. Pickers don't offer it. */
  EventDate: 'EventDate',
  Archived: 'archived',
  Plans: 'plans',
  PlansMissed: 'plans - Missed',
  PlansBirthed: 'plans - Birthed',
} as const;
export type TaskTypes = Exclude<(typeof TaskTypes)[keyof typeof TaskTypes], readonly string[]>;

/** The state of a job in the offline queue. */
export const QUEUESTATUSENUM = {
  PENDING: 'Pending',
  DONE: 'Done',
  FAILED: 'Failed',
} as const;
export type QUEUESTATUSENUM = (typeof QUEUESTATUSENUM)[keyof typeof QUEUESTATUSENUM];
