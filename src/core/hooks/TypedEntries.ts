import { showAlert } from '#/platform/alert';

/** What the user has entered in a screen or window, until it is saved or given up. */
export class TypedEntries {
  private changedFields = new Set<string>();
  private listeners = new Set<() => void>();
  /** Grows with each save: what fields showed before a save is no longer what a change is measured by. */
  round = 0;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  exist = () => this.changedFields.size > 0;

  /** Takes note of whether a field shows something else than before the user came to it. */
  note(field: string, isChanged: boolean) {
    if (isChanged) this.changedFields.add(field);
    else this.changedFields.delete(field);
    this.tell();
  }

  clear() {
    this.round += 1;
    this.changedFields.clear();
    this.tell();
  }

  /** Takes a way out that is easily taken by accident. When something was entered, the user is asked first. */
  leave(go: () => void) {
    if (!this.exist()) return go();
    const discard = () => {
      this.clear();
      go();
    };
    showAlert({
      title: 'Discard your entries?',
      message: 'They are not saved yet.',
      buttons: [
        { text: 'Keep editing', style: 'cancel' },
        { text: 'Discard', style: 'destructive', onPress: discard },
      ],
    });
  }

  private tell() {
    this.listeners.forEach((listener) => listener());
  }
}
