import type { BulkBreederEntry } from './BulkBreederEntry';

/** What the server reads from an imported file, apart from the day on which a breeder was acquired. */
export const importedMembers = [
  'name',
  'prefix',
  'tattoo',
  'cage',
  'breed',
  'color',
  'sex',
  'weight',
  'date_of_birth',
  'registration_number',
  'champion_number',
  'legs',
  'notes',
  'level',
  'father_name',
  'mother_name',
  'status',
  'status_date',
] as const;

/** One breeder of an imported file. Anything may be missing. */
export type ImportedBreederRow = Partial<
  Pick<BulkBreederEntry, Exclude<(typeof importedMembers)[number], 'weight'>>
> & {
  weight?: number | string | null;
  acquired?: string | null;
};
