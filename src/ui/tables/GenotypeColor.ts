import { Genotype } from '#/ui/tables/Genotype';

/** One allele; the longer names come first, since "ch" begins like "c". */
const allele = /cchd|cchl|ch|at|Es|ej|\w/g;

/** The `genotype` of a rabbit of this colour, loci A to En; null for a text that `Genotype` doesn't offer. */
export function GenotypeColor(label: string): string[] | null {
  if (!Genotype.includes(label)) return null;
  const alleles = label.slice(label.lastIndexOf('(')).match(allele) ?? [];
  return [...alleles, 'en', 'en'];
}
