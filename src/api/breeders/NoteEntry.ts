import type { WithDays } from '#/core/dates/Day';

/** One note about a breeder or a litter, within that record. */
export type NoteEntry = {
  /** The server's; a new note has none yet. */
  id?: number | string;
  value: string;
  date?: string | null;
};

export type NoteBody = WithDays<NoteEntry, 'date'>;
