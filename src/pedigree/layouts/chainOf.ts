import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import type { Generations } from '#/pedigree/tree/generationsOf';

/** One of the four grandparents, counted from the left, and all of its ancestors, one generation after another. */
export const chainOf = (generations: Generations, column: number): PedigreeEntry[] =>
  generations.slice(2).flatMap((entries) => {
    const share = entries.length / 4;
    return entries.slice(column * share, (column + 1) * share).filter((entry) => entry !== undefined);
  });
