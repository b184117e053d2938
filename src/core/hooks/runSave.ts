import { refreshChecks } from './prefetchChecks';
import type { UnsavedChanges } from './UnsavedChanges';

/** The saves under way, also of closed forms. Each resolves with something truthy if the server has accepted it. */
export const savesUnderWay = new Set<Promise<unknown>>();

/**
 * Runs the save of a form. Meanwhile, a sign-out or a change of farm waits for it, and the form can't be left in the
 * first ten seconds. `run` resolves with something truthy once the server has the entries.
 */
export async function runSave<Saved>(typed: UnsavedChanges, run: () => Promise<Saved>): Promise<Saved> {
  refreshChecks();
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
