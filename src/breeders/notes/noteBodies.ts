import type { Breeder, BreederBody } from '#/api/breeders/Breeder';
import type { NoteBody, NoteEntry } from '#/api/breeders/NoteEntry';
import type { Litter } from '#/api/litters/Litter';
import { thisDay } from '#/core/dates/Day';

/** What the user does to a note. Without one, the text is a new note; without a text, the note goes. */
export type NoteChange = {
  note: NoteEntry | null;
  text: string | null;
  /** The notes that there were when the user began. */
  known?: readonly NoteEntry[];
};

const isSame = (one: NoteEntry, other: NoteEntry) =>
  one === other || (one.id !== undefined && one.id === other.id);

export const hasNote = ({ new_notes }: Pick<Litter, 'new_notes'>, note: NoteEntry) =>
  Boolean(new_notes?.some((other) => isSame(other, note)));

/** The notes after a change, and once more as the one text that records have always had for them. */
function notesAfter(notes: readonly NoteEntry[], { note, text, known }: NoteChange) {
  const at = notes.findIndex((other) =>
    note
      ? isSame(other, note)
      : // A new one is there already if the answer to its save was lost.
        known?.every((one) => !isSame(one, other)) && other.value.trim() === text?.trim(),
  );
  if (text === null) return written(notes.filter((_, index) => index !== at));
  // A note that is gone by now comes back with its new text.
  if (at < 0) return written([...notes, { value: text, date: thisDay() }], notes.length);
  return written(
    notes.map((other, index) => (index === at ? { ...other, value: text } : other)),
    at,
  );
}

const written = (list: NoteBody[], changed?: number) => ({
  new_notes: list,
  notes: JSON.stringify(list.map(({ value }, index) => (index === changed ? value.trim() : value))),
});

/** The whole breeder, as it is sent with a changed note. */
export function breederWithNote(breeder: Breeder, change: NoteChange): BreederBody & { id: Breeder['id'] } {
  return {
    ...breeder,
    notes: notesAfter(breeder.new_notes ?? [], change).notes,
    new_notes: { value: change.text ?? '', date: thisDay() },
    // The weights go back in the form in which they came.
    update_weight_format: true,
  };
}

/** The whole litter, as it is sent with a changed note. */
export const litterWithNote = (litter: Litter, change: NoteChange) => ({
  ...litter,
  ...notesAfter(litter.new_notes ?? [], change),
  is_notes_update: 1 as const,
});
