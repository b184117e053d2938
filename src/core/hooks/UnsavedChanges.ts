import { AppAlert } from '#/core/alerts';
import { askToDiscard } from '#/core/askToDiscard';
import { sameJson } from '#/core/sameJson';

/** A field that the user has begun to change: its value before, and its value now. `isGone` while it isn't drawn. */
type Entry = { before: unknown; now: unknown; name?: string; isGone?: boolean };

/** Milliseconds for which a save under way keeps the user from leaving. */
const patience = 10_000;

/** What the user has entered in a screen or window, until it is saved or given up. */
export class UnsavedChanges {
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
   * The user begins to change a field. A field that was removed and drawn again, such as with its tab, has another id:
   * it is recognised by its name and value, and keeps its old `before`.
   */
  begin(field: string, value: unknown, name?: string) {
    if (this.fields.has(field)) return;
    const isSame = ([, entry]: [string, Entry]) =>
      entry.isGone && entry.name === name && sameJson(entry.now, value);
    const [id, known] = [...this.fields].find(isSame) ?? [];
    if (id !== undefined) this.fields.delete(id);
    this.fields.set(field, { before: known ? known.before : value, now: value, name });
  }

  /** Notes the value that a field shows now; null when the field is no longer drawn. */
  show(field: string, shown: { value: unknown } | null) {
    const entry = this.fields.get(field);
    if (!entry) return;
    entry.isGone = !shown;
    if (shown) entry.now = shown.value;
    this.tell();
  }

  /** For an entry with a save of its own. It stays unsaved when something else on its screen is saved. */
  note(entry: string, isUnsaved: boolean) {
    if (isUnsaved) this.unsaved.add(entry);
    else this.unsaved.delete(entry);
    this.tell();
  }

  markSaving(isSaving: boolean) {
    this.savingSince = isSaving ? Date.now() : null;
  }

  /** Call it when the fields have been saved. */
  settle() {
    this.timesSaved++;
    this.drop();
  }

  /** Leaves by a way that is easily taken by accident, such as Back. With unsaved entries, the user is asked first. */
  leave(go: () => void) {
    if (!this.exist()) return go();
    // The running save closes the form. A question would then be outdated, and phones can't close an alert from code.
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
