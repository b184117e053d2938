import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import type { CardLook, FieldName } from './cardLook';

const fields: [
  label: string,
  field: FieldName,
  valueOf: (entry: PedigreeEntry) => string | null | undefined,
][] = [
  ['BREED', 'breed', (entry) => entry.breed],
  ['REG', 'reg_number', (entry) => entry.registration_number],
  ['WEIGHT', 'weight', (entry) => entry.weight_slug],
  ['COLOR', 'color', (entry) => entry.color],
  ['CHAMP#', 'champ_number', (entry) => entry.champion_number],
  // Nothing chosen is an answer too. A long one breaks between two alleles.
  ['GENOTYPE', 'genotype', ({ genotype }) => genotype && (genotype.filter(Boolean).join('\u200b') || ' ')],
  ['DOB', 'birthdate', (entry) => entry.day_of_birth],
  ['LEGS', 'legs', (entry) => entry.legs],
];

/** What a card tells of an animal below its name. */
export const gridFields = (entry: PedigreeEntry, { shows }: Pick<CardLook, 'shows'>) =>
  fields
    .filter(([, field]) => shows(field))
    .map(([label, , valueOf]) => ({ label, value: valueOf(entry) || 'n/a' }));
