import { askForSave } from './askAhead';
import { savesUnderWay } from './savesUnderWay';
import type { TypedEntries } from './TypedEntries';

/**
 * Runs the save of a form. Meanwhile, a sign-out or a change of farm waits for it, and the form can't be left. `run`
 * resolves with something truthy once the server has the entries.
 */
export async function runSave<Saved>(typed: TypedEntries, run: () => Promise<Saved>): Promise<Saved> {
  askForSave();
  typed.markSaving(true);
  const save = run();
  savesUnderWay.add(save);
  try {
    return await save;
  } finally {
    savesUnderWay.delete(save);
    typed.markSaving(false);
  }
}
