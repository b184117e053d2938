import type { PedigreeEntry, PedigreeTree } from '#/api/pedigrees/PedigreeTree';
import { capitalizeFirstLetter } from '#/core/helpers/capitalizeFirstLetter';
import { generationsOf } from '#/pedigree/tree/generationsOf';

/** One step of the walk through a pedigree. */
export type PedigreeLevelItem = { title: string; entry: PedigreeEntry };

/** The walk leads to the sixth generation, and further only from an entry that stands beyond it. */
const usualEnd = 6;

/** The entries of a tree in the order of the walk: the animal, then each generation, father before mother. */
export function levelItems(tree: PedigreeTree, start: PedigreeEntry): PedigreeLevelItem[] {
  const end = Math.max(usualEnd, Number(/^g(\d)/.exec(start.level)?.[1] ?? 1));
  return generationsOf(tree)
    .slice(0, end)
    .flatMap((entries, index) =>
      entries.flatMap((entry) => (entry ? { title: titleOf(entry, index + 1), entry } : [])),
    );
}

function titleOf({ prefix, name, sex }: PedigreeEntry, generation: number): string {
  const place = generation > 1 ? ` - Generation ${generation}` : '';
  return `${prefix ?? ''} ${name ?? ''}${place} - ${capitalizeFirstLetter(sex ?? '')}`;
}
