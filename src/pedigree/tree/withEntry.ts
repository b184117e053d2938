import type { PedigreeEntry, PedigreeTree } from '#/api/pedigrees/PedigreeTree';

/** The tree with this entry at the place that its level names: "me", or generation and slot. */
export function withEntry(tree: PedigreeTree, entry: PedigreeEntry): PedigreeTree {
  if (entry.level === 'me') return { ...tree, g1: entry };
  const [generation, slot] = entry.level.split('.') as [Exclude<keyof PedigreeTree, 'g1'>, string];
  const entries = tree[generation];
  // An answer that names no place of this tree must not break it.
  return entries && slot in entries ? { ...tree, [generation]: { ...entries, [slot]: entry } } : tree;
}
