import { askForSave } from './askAhead';
import { savesUnderWay } from './savesUnderWay';
import type { TypedEntries } from './TypedEntries';

/**
 * Runs what a press of "Save" begins. Until it is through, nobody leaves the account or its farm, nor the entries.
 * `run` resolves with something true once the server has them.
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
