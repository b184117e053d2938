import { AppAlert } from '#/core/alerts';
import { askToDiscard } from '#/core/askToDiscard';
import { sameJson } from '#/core/sameJson';

/** A field that the user came to, with what it showed before and what it shows now. */
type Entry = { before: unknown; now: unknown; name?: string; isGone?: boolean };

/** For so long a save may be awaited, in milliseconds. Who has to wait longer may leave. */
const patience = 10_000;

/** What the user has entered in a screen or window, until it is saved or given up. */
export class TypedEntries {
  private fields = new Map<string, Entry>();
  private unsaved = new Set<string>();
  private listeners = new Set<() => void>();
  private savingSince: number | null = null;
  private timesSaved = 0;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  exist = () =>
    this.unsaved.size > 0 || [...this.fields.values()].some(({ before, now }) => !sameJson(before, now));

  /**
   * The user begins to change a field. One that was gone meanwhile, such as with its tab, goes on where it was: its name
   * and what it shows tell that it is the same.
   */
  begin(field: string, value: unknown, name?: string) {
    if (this.fields.has(field)) return;
    const isSame = ([, entry]: [string, Entry]) =>
      entry.isGone && entry.name === name && sameJson(entry.now, value);
    const [id, known] = [...this.fields].find(isSame) ?? [];
    if (id !== undefined) this.fields.delete(id);
    this.fields.set(field, { before: known ? known.before : value, now: value, name });
  }

  /** A field shows this by now; null when it is drawn no more. */
  show(field: string, shown: { value: unknown } | null) {
    const entry = this.fields.get(field);
    if (!entry) return;
    entry.isGone = !shown;
    if (shown) entry.now = shown.value;
    this.tell();
  }

  /** For what knows by itself whether it is saved, and outlasts the save of something else on its screen. */
  note(entry: string, isUnsaved: boolean) {
    if (isUnsaved) this.unsaved.add(entry);
    else this.unsaved.delete(entry);
    this.tell();
  }

  markSaving(isSaving: boolean) {
    this.savingSince = isSaving ? Date.now() : null;
  }

  /** What the fields hold is saved. */
  settle() {
    this.timesSaved++;
    this.drop();
  }

  /** Takes a way out that is easily taken by accident. When something was entered, the user is asked first. */
  leave(go: () => void) {
    if (!this.exist()) return go();
    // The save leads on by itself. No phone could take the question back, which would be wrong by then.
    if (this.savingSince !== null && Date.now() - this.savingSince < patience) return;
    const { timesSaved } = this;
    const discard = () => {
      if (this.timesSaved > timesSaved)
        return AppAlert.show('Success', 'Your entries have been saved meanwhile.');
      this.clear();
      go();
    };
    askToDiscard(discard);
  }

  clear() {
    this.unsaved.clear();
    this.drop();
  }

  private drop() {
    this.fields.clear();
    this.tell();
  }

  private tell() {
    this.listeners.forEach((listener) => listener());
  }
}
