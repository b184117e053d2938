import type { Breeder } from '#/api/breeders/Breeder';
import { furtherFacts, genotypeText, parentName, statusText } from './profileFacts';

const breeder = (members: object) =>
  ({ id: 1, name: 'Acorn', sex: 'doe', archived: 0, died: 0, ...members }) as Breeder;

test.each([
  [{}, 'Active'],
  [{ pregnant: 1, sold_at: '2026-03-01 12:00:00' }, 'Active Pregnant'],
  [{ sold_at: '2026-03-01 00:00:00', archived: 1 }, 'Sold (03/01/2026)'],
  [{ sold_at: '03/01/2026' }, 'Sold (03/01/2026)'],
  [{ died: '1', died_at: '2026-03-01', archived: 1 }, 'Died (03/01/2026)'],
  [{ died: 1, died_at: null }, 'Died (--)'],
  [{ archived: true, butchered: 1 }, 'Archived'],
  [{ culled: 1 }, 'Culled'],
])('%o is told as "%s"', (members, text) => {
  expect(statusText(breeder(members))).toBe(text);
});

test('parents are named by their record, else by the pedigree', () => {
  const pedigree = { pedigree_father: [{ name: 'Old Finch' }], pedigree_mother: [] };
  expect(parentName(breeder({ father: { name: 'Finch' }, ...pedigree }), 'father')).toBe('Finch');
  expect(parentName(breeder({ father: null, ...pedigree }), 'father')).toBe('Old Finch');
  expect(parentName(breeder(pedigree), 'mother')).toBe('Unknown');
  expect(parentName(breeder({}), 'mother')).toBe('--');
});

test('both parts of the genotype are told, and a butchering', () => {
  expect(genotypeText(breeder({ genotype: [], v_w_du_genotype: ['V', 'v'] }))).toBe('-- V v');
  expect(genotypeText(breeder({ genotype: ['a', 'a'] }))).toBe('a a');
  const butchered = breeder({ butchered: 1, butchered_at: '2026-03-01 00:00:00' });
  expect(furtherFacts(butchered).slice(1)).toEqual([
    ['Butchered weight', undefined],
    ['Butchered date', '03/01/2026'],
  ]);
});
