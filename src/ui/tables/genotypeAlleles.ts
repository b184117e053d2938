type Alleles = readonly { name: string }[];

const alleles = (symbols: string): Alleles => symbols.split(' ').map((name) => ({ name }));

// The alleles that a rabbit can have at each locus; "_" is one that isn't known.
export const GenotypeA = alleles('A at a _');
export const GenotypeB = alleles('B b _');
export const GenotypeC = alleles('C cchd cchl ch c _');
export const GenotypeD = alleles('D d _');
export const GenotypeE = alleles('E Es ej e _');
export const Genotypeen = alleles('En en _');
export const GenotypeV = alleles('V v _');
export const GenotypeW = alleles('W w _');
export const GenotypeDU = alleles('DU du _');
export const GenotypeSi = alleles('Si si si1 si2 si3 _');
