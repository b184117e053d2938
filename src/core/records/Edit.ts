/**
 * What a user did to a record, as two states of what the form shows: the one it began with, and the one it was left
 * in. Only what differs between them was touched. It can wait in the offline queue, since both are plain JSON.
 */
export type Edit<Entries extends object> = {
  from: Partial<Entries>;
  to: Partial<Entries>;
};
