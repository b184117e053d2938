import type { GenotypeAlleles } from '#/api/breeders/GenotypeAlleles';
import { GenotypeColor } from '#/ui/tables/GenotypeColor';

/** The loci of the two lists, in their order. */
const loci = {
  genotype: ['A', 'B', 'C', 'D', 'E', 'En'],
  v_w_du_genotype: ['V', 'W', 'Du', 'Si'],
} as const;

type Locus = (typeof loci)[keyof typeof loci][number];
export type AlleleName = `${Locus}${1 | 2}`;

/**
 * The twenty alleles of a form, each by the name of its field; empty when it isn't set. They stand among the other
 * entries, so that a change of one leaves the others as another device has set them.
 */
export type Alleles = Record<AlleleName, string>;

function fields(names: readonly Locus[], list: readonly string[] | null | undefined) {
  const pairs = names.flatMap((locus) => [`${locus}1`, `${locus}2`]);
  return Object.fromEntries(pairs.map((name, index) => [name, list?.[index] ?? '']));
}

export function readAlleles({ genotype, v_w_du_genotype }: GenotypeAlleles): Alleles {
  return {
    ...fields(loci.genotype, genotype),
    ...fields(loci.v_w_du_genotype, v_w_du_genotype),
  } as Alleles;
}

/** An allele beside a known one is undetermined; a list without any allele is empty. */
function list(alleles: Partial<Alleles>, names: readonly Locus[]): string[] {
  const pairs = names.map((locus) => [alleles[`${locus}1`] ?? '', alleles[`${locus}2`] ?? '']);
  if (!pairs.flat().some(Boolean)) return [];
  return pairs.flatMap((pair) => (pair.some(Boolean) ? pair.map((allele) => allele || '_') : pair));
}

export const writeAlleles = (alleles: Partial<Alleles>) => ({
  genotype: list(alleles, loci.genotype),
  v_w_du_genotype: list(alleles, loci.v_w_du_genotype),
});

/** The other entries of a form. */
export function withoutAlleles<Entries extends Partial<Alleles>>(
  entries: Entries,
): Omit<Entries, AlleleName> {
  const alleles = readAlleles({});
  const others = Object.entries(entries).filter(([name]) => !(name in alleles));
  return Object.fromEntries(others) as Omit<Entries, AlleleName>;
}

/** The alleles of a coat colour, such as "Black(aa B_ C_ D_ E_)"; it says nothing of the loci V to Si. */
export function allelesOfColor(label: string): Partial<Alleles> {
  const preset = GenotypeColor(label);
  return preset ? fields(loci.genotype, preset) : {};
}

/** A broken coat has one allele En. */
export const allelesEn = (isBroken: boolean) => ({ En1: isBroken ? 'En' : 'en', En2: 'en' });
