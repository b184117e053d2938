import type { PedigreeEntry } from './PedigreeTree';

/** The notes of an entry. A text that holds no list is one note, so that nothing written elsewhere is lost. */
export function notesOf({ notes }: Pick<PedigreeEntry, 'notes'>): string[] {
  if (!notes) return [];
  try {
    const list: unknown = JSON.parse(notes);
    if (Array.isArray(list)) return list.map(String);
  } catch {
    // It was never a list.
  }
  return [notes];
}

/** The entry as it is sent with other notes. */
export const withNotes = (entry: PedigreeEntry, notes: string[]): PedigreeEntry => ({
  ...entry,
  notes: JSON.stringify(notes),
  new_notes: notes.map((value) => ({ value })),
});
