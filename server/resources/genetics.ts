/*
 * Predicts what can be said about a pairing from stored pedigrees and genotypes. For line breeding
 * it maps the ancestors of both animals, finds those in common and adds up a percentage from the
 * lengths of the ways to them. For genotypes it crosses the alleles locus by locus and answers
 * with HTML table rows.
 */
import { refused, Reply } from '../http/Reply';
import type { AccountCall, Routes } from '../http/router';
import type { Breeder } from '../records/Barn';
import { number, text } from '../records/values';

const alleles = (breeder: Breeder) =>
  [...breeder.genotype, ...breeder.v_w_du_genotype].filter(Boolean).join(' ');

const verdict = (total: number) => {
  if (!total) return 'No common ancestors were found. This is an outcross.';
  return total < 12.5 ? 'This pairing is line breeding.' : 'These rabbits are closely related.';
};

type Step = 'father' | 'mother';

/** Every known ancestor up to the great-grandparents, the animal itself included, with the way to it. */
function ancestorsOf({ barn }: AccountCall, id: number) {
  // The child is the descendant through which an ancestor was reached, 0 for the animal itself.
  // The line-breeding route compares it to tell new common ancestors from implied ones.
  const found = new Map<number, { path: Step[]; child: number }>();
  const visit = (current: number, child: number, path: Step[]) => {
    const breeder = barn.breeders.get(current);
    // Three steps reach the great-grandparents. An animal met again keeps the first way found,
    // father's side first, and this check also ends a pedigree that loops.
    if (!breeder || path.length > 3 || found.has(current)) return;
    found.set(current, { path, child });
    visit(breeder.father_id, current, [...path, 'father']);
    visit(breeder.mother_id, current, [...path, 'mother']);
  };
  visit(id, 0, []);
  return found;
}

function relation(path: Step[]): string {
  const last = path.at(-1);
  if (!last) return 'Itself';
  const parent = last === 'father' ? 'Father' : 'Mother';
  if (path.length === 1) return parent;
  // Two steps repeat "Great-" zero times and give "Grandfather"; three give "Great-grandfather".
  const grand = `${'Great-'.repeat(path.length - 2)}grand${parent.toLowerCase()}`;
  return grand.charAt(0).toUpperCase() + grand.slice(1);
}

/** A dominant allele hides the other one, so that only the recessive pairs are named in full. */
function pair(one: string, other: string): string {
  const dominant = [one, other].find((allele) => /^[A-Z]/.test(allele));
  // Sorting makes the name independent of which parent gave which allele, so equal pairs share one
  // key: "a" and "at" give "ata" either way.
  return dominant ? `${dominant}_` : [one, other].sort().reverse().join('');
}

/** Crosses the loci A to E one by one and gives the likeliest combinations of the kits. */
function predict(buck: string[], doe: string[]): [genes: string, share: number][] {
  let kits = new Map<string, number>([['', 1]]);
  // Each locus takes two neighbouring entries, and each of its four crossings gets a quarter of
  // the share. Aa with Aa gives A_ three times and aa once, so 75% and 25%.
  for (let locus = 0; locus < 10; locus += 2) {
    const next = new Map<string, number>();
    for (const [genes, share] of kits) {
      for (const one of [buck[locus], buck[locus + 1]]) {
        for (const other of [doe[locus], doe[locus + 1]]) {
          const key = `${genes} ${pair(text(one) || '_', text(other) || '_')}`.trim();
          next.set(key, (next.get(key) ?? 0) + share / 4);
        }
      }
    }
    kits = next;
  }
  // Shares are rounded to a tenth of a percent, 0.140625 becoming 14.1. With more than 12
  // combinations the listed ones don't add up to 100.
  return [...kits]
    .sort(([, a], [, b]) => b - a)
    .slice(0, 12)
    .map(([genes, share]) => [genes, Math.round(share * 1000) / 10]);
}

/** What can be said of the kits of a pair before they are born. */
export const geneticsRoutes: Routes = {
  'POST admin/getZodeziGenes': ({ barn, body }) => {
    const breeder = barn.breeders.get(number(body.genes_id));
    return breeder && { genotype: alleles(breeder) };
  },
  'POST admin/breeders/line-breeding': (call) => {
    const { barn, body } = call;
    const [buck, doe] = [ancestorsOf(call, number(body.buck_id)), ancestorsOf(call, number(body.doe_id))];
    if (!buck.size || !doe.size) return refused({ buck_id: 'Select a buck and a doe.' });
    const shared = [...buck].flatMap(([id, toBuck]) => {
      const toDoe = doe.get(id);
      // The ancestors of a common ancestor are common as well, and say nothing new.
      const known = toDoe && toBuck.child === toDoe.child && doe.has(toBuck.child);
      return toDoe && !known ? [{ id, toBuck: toBuck.path, toDoe: toDoe.path }] : [];
    });
    // Each way adds 100 × 0.5 to the power of both path lengths plus one. Half siblings share one
    // parent, giving 0.5³ or 12.5; full siblings share two and reach 25.
    const total = shared.reduce(
      (sum, way) => sum + 100 * 0.5 ** (way.toBuck.length + way.toDoe.length + 1),
      0,
    );
    return {
      total: Math.round(total * 100) / 100,
      message: verdict(total),
      ancestors: shared.map(({ id, toBuck, toDoe }) => ({
        common_ancestor: barn.breeders.get(id)?.name ?? '',
        relationship_to_buck: relation(toBuck),
        relationship_to_doe: relation(toDoe),
      })),
    };
  },

  'POST admin/fetchGenotypes': ({ barn, body }) => {
    const [buck, doe] = [body.buck, body.doe].map((id) => barn.breeders.get(number(id)));
    if (!buck || !doe) return undefined;
    const rows = predict(buck.genotype, doe.genotype).map(
      ([genes, share]) => `<tr><td>${genes}</td><td>${share}%</td></tr>`,
    );
    return new Reply(200, rows.join('\n'), { 'content-type': 'text/html; charset=UTF-8' });
  },
};
