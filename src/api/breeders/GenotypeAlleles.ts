/** Two alleles a locus, first allele first; "_" is an undetermined one, and no allele at all is an empty list. */
export type GenotypeAlleles = {
  /** The loci A, B, C, D, E and En: 12 texts. */
  genotype?: string[] | null;
  /** The loci V, W, Du and Si: 8 texts. */
  v_w_du_genotype?: string[] | null;
};
