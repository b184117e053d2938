import type { PedigreeEntry, PedigreeGeneration, PedigreeTree } from '#/api/pedigrees/PedigreeTree';
import { generationsOf } from './generationsOf';

/**
 * The tree with what was saved of an entry. Its id tells the place first: where an ancestor's tree is shown, the server may
 * count the levels of its answer from the subject.
 */
export function withEntry(tree: PedigreeTree, entry: PedigreeEntry): PedigreeTree {
  const entries = generationsOf(tree).flat();
  const before =
    entries.find((one) => one?.id !== undefined && one.id === entry.id) ??
    entries.find((one) => one?.level === entry.level);
  // An answer that names no place of this tree must not break it.
  if (!before) return tree;

  const after = { ...entry, level: before.level };
  const { g1, ...older } = tree;
  if (g1 === before) return { ...tree, g1: after };
  const replaceIn = (generation: PedigreeGeneration) =>
    Object.fromEntries(Object.entries(generation).map(([slot, one]) => [slot, one === before ? after : one]));
  const changed = Object.entries(older).map(([name, generation]) => [name, replaceIn(generation)]);
  return { ...tree, ...Object.fromEntries(changed) };
}
