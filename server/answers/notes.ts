import type { Note } from '../records/Barn';
import type { Format } from '../records/Format';

/** Notes travel twice: as one text of their values, which forms send back, and one by one. */
export const showNotes = (notes: Note[], format: Format) => ({
  notes: notes.length ? JSON.stringify(notes.map(({ value }) => value)) : '',
  new_notes: notes.map((note) => ({ ...note, date: format.day(note.date) })),
});
