export type PregnancyCheck = {
  date: string;
  /** The task that asked for the check. */
  event_id: number;
  result: 'pregnant' | 'miss' | 'birth';
};
