import type { PedigreeEntry, PedigreeGeneration, PedigreeTree } from '#/api/pedigrees/PedigreeTree';

/** An ancestor that the answer leaves out is `undefined`. */
export type Generations = (PedigreeEntry | undefined)[][];

/**
 * The animal, its parents, its grandparents and so on: a list a generation, father before mother.
 * The parents of the entry at `i` stand at `2i` and `2i + 1` of the next list.
 */
export function generationsOf({ g1, ...older }: PedigreeTree): Generations {
  if (!g1) return [];
  const generations: Generations = [[g1]];
  for (let number = 2; number <= 8; number += 1) {
    const entries: PedigreeGeneration | undefined = older[`g${number}` as keyof typeof older];
    if (!entries) break;
    generations.push(
      Array.from({ length: 2 ** (number - 1) }, (_, index) => entries[slotAt(index)] ?? undefined),
    );
  }
  return generations;
}

const slotAt = (index: number) => `${index % 2 ? 'm' : 'f'}${Math.floor(index / 2) + 1}`;
