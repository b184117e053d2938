/** One action that a sub-user took. */
export type ActivityLogEntry = {
  created_at: string;
  description?: string | null;
  endpoint?: string | null;
  response?: string | null;
};
