import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TickBox } from '#/ui/actions/TickBox';
import { AppDropDown } from '#/ui/fields/AppDropDown';
import { Genotype } from '#/ui/tables/Genotype';
import {
  GenotypeA,
  GenotypeB,
  GenotypeC,
  GenotypeD,
  GenotypeDU,
  GenotypeE,
  Genotypeen,
  GenotypeSi,
  GenotypeV,
  GenotypeW,
} from '#/ui/tables/genotypeAlleles';
import { type AlleleName, type Alleles, allelesEn, allelesOfColor } from './alleles';
import { AppSearchableDropDowGenotype } from './AppSearchableDropDowGenotype';

type GenotypeFieldsProps = {
  /** The entries of a form, with the alleles among them. */
  alleles: Partial<Alleles>;
  /** Gets those that the user has set. */
  onChange: (alleles: Partial<Alleles>) => void;
};

const loci = {
  A: GenotypeA,
  B: GenotypeB,
  C: GenotypeC,
  D: GenotypeD,
  E: GenotypeE,
  En: Genotypeen,
  V: GenotypeV,
  W: GenotypeW,
  Du: GenotypeDU,
  Si: GenotypeSi,
} as const;

const rows = [
  ['A1', 'B1', 'C1', 'D1', 'E1', 'En1'],
  ['A2', 'B2', 'C2', 'D2', 'E2', 'En2'],
  ['V1', 'W1', 'Du1', 'Si1'],
  ['V2', 'W2', 'Du2', 'Si2'],
] as const satisfies readonly (readonly AlleleName[])[];

/** The genes of a rabbit's coat: all at once by its colour, or allele by allele. */
export function GenotypeFields({ alleles, onChange }: GenotypeFieldsProps) {
  const [isBroken, setIsBroken] = useState(false);

  function toggleBroken() {
    setIsBroken(!isBroken);
    onChange(allelesEn(!isBroken));
  }

  return (
    <View>
      <AppSearchableDropDowGenotype
        options={Genotype}
        onSelect={(label) => onChange(allelesOfColor(label))}
      />
      <TickBox isRound isTicked={isBroken} label="Broken" onToggle={toggleBroken} />
      {rows.map((names) => (
        <View key={names[0]} style={styles.row}>
          {names.map((name) => {
            const locus = name.slice(0, -1) as keyof typeof loci;
            return (
              <AppDropDown
                key={name}
                accessibilityLabel={name}
                defaultValue={alleles[name] ?? ''}
                options={loci[locus]}
                title={name.endsWith('1') ? locus : undefined}
                onSelect={(_, allele) => onChange({ [name]: allele })}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 6, marginBottom: 8 },
});
