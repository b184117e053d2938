import type { Note } from './Barn';
import type { Day } from './days';
import type { World } from './World';

/**
 * Takes over the notes as forms send them: one text holding the list of all values. A longer list brings new
 * notes at its end, an equally long one changed values, a shorter one lacks what was deleted. Any other text is
 * one more note.
 */
export function readNotes(sent: unknown, notes: Note[], today: Day, world: World): Note[] {
  if (typeof sent !== 'string') return notes;
  const note = (value: string): Note => ({ id: world.nextId(), value, date: today });
  const values = textsIn(sent);
  if (!values) return sent.trim() ? [...notes, note(sent)] : notes;
  if (values.length >= notes.length) {
    return values.map((value, index) => {
      const old = notes[index];
      return old ? { ...old, value } : note(value);
    });
  }
  const left = [...notes];
  return values.flatMap((value) => {
    const index = left.findIndex((old) => old.value === value);
    return index < 0 ? [note(value)] : left.splice(index, 1);
  });
}

function textsIn(sent: string): string[] | null {
  try {
    const values: unknown = JSON.parse(sent);
    return Array.isArray(values) ? values.map(String) : null;
  } catch {
    return null;
  }
}
