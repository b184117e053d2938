/**
 * What a user has changed in a record: the form's entries before and after. Only members that differ were touched. Both
 * are plain JSON, so an edit can wait in the offline queue.
 */
export type Edit<Entries extends object> = {
  from: Partial<Entries>;
  to: Partial<Entries>;
};
