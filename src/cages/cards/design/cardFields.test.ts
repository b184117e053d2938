/*
 * Pins down how card places are stored, named and filled from sample records. The cases lean on
 * values that are easily lost or mixed up: empty places, a zero, colons inside a free text, and
 * parents that sit under different members in breeders and litters.
 */
import type { CageCardSampleRecords } from '#/api/cages/CageCardTemplate';
import { fieldName, freeTextOf, getSampleText, serializeFields, withFreeText } from './cardFields';

test('a stored card keeps its places, and nothing that no card has', () => {
  // Place 2 is empty, 18 lies past the 17 places and "other" is no place at all, so none of the
  // three is kept.
  const stored = { 1: 'name', 2: '', 5: 'custom:a: b_id', 18: 'cage', litter_table_1: 'sex', other: 'x' };
  const kept = { 1: 'name', 5: 'custom:a: b_id', litter_table_1: 'sex' };
  expect(serializeFields({ ...stored, table: 'yes' })).toEqual({ ...kept, table: 'yes' });
  // Only the exact "yes" turns the table on; other spellings and a missing value become "no".
  expect(serializeFields({ ...stored, table: 'YES' as 'yes' })).toEqual({ ...kept, table: 'no' });
  expect(serializeFields()).toEqual({ table: 'no' });
});

test.each([
  ['date_of_birth', 'Date of birth'],
  ['father_id', 'Father'],
  ['given_id', 'Id'],
  ['tattoo', 'Id'],
])('%s is called %s', (key, name) => expect(fieldName(key)).toBe(name));

test('a free text comes back as it was typed', () => {
  // The text has a colon of its own. The key ends at the first colon, so "custom" and one colon
  // are cut off and the rest comes back whole.
  const stored = withFreeText('custom', 'Feed: hay_only, id 4');
  expect(freeTextOf(stored)).toBe('Feed: hay_only, id 4');
  expect(withFreeText(stored, '')).toBe('custom');
});

/**
 * The litter has both an empty mother list and a mother_id of 12: the expected empty text shows
 * that the list is read, not the number.
 */
const samples = {
  breeder: {
    name: 'Acorn',
    father_id: 'Boone',
    mother_id: 'Clover',
    category: { name: 'Show' },
    legs: 0,
    notes: '["Calm","Big"]',
  },
  litter: { given_id: 'L-7', father: [{ name: 'Harvey' }], mother: [], mother_id: 12 },
} as unknown as CageCardSampleRecords;

test.each([
  ['breeder', 'father_id', 'Boone'],
  ['breeder', 'mother_id', 'Clover'],
  ['breeder', 'category_id', 'Show'],
  ['breeder', 'legs', '0'],
  ['breeder', 'cage', ''],
  ['breeder', 'notes', 'Calm, Big'],
  ['litter', 'given_id', 'L-7'],
  ['litter', 'father_id', 'Harvey'],
  ['litter', 'mother_id', ''],
] as const)('the sample %s has in %s: "%s"', (type, key, text) => {
  expect(getSampleText(key, type, samples)).toBe(text);
  // Without samples each field gives an empty text instead of throwing.
  expect(getSampleText(key, type, null)).toBe('');
});
