import type { PedigreeEntry, PedigreeTree } from '#/api/pedigrees/PedigreeTree';

/** A pedigree as the server answers it. The names tell the way to each ancestor: "mf" is the mother's father. */
export function fullTree(generations: number): PedigreeTree {
  const tree: Record<string, unknown> = { g1: { id: 1, level: 'me', name: '' } satisfies PedigreeEntry };
  let ways = [''];
  for (let number = 2; number <= generations; number += 1) {
    const entries: Record<string, PedigreeEntry> = {};
    ways.forEach((way, index) =>
      ['f', 'm'].forEach((parent) => {
        const slot = `${parent}${index + 1}`;
        const id = 1000 * number + Object.keys(entries).length;
        entries[slot] = { id, level: `g${number}.${slot}`, name: way + parent };
      }),
    );
    ways = Object.values(entries).map(({ name }) => name ?? '');
    tree[`g${number}`] = entries;
  }
  return tree;
}
