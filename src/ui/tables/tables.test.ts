/*
 * Checks the fixed tables together with the functions that read them: alleles from colour labels,
 * icons from stored class strings, and states from countries. Most cases are single examples, but
 * one goes through the whole list of colours.
 */
import { Country, statesOf } from '#/ui/tables/Country';
import { Genotype } from '#/ui/tables/Genotype';
import {
  GenotypeA,
  GenotypeB,
  GenotypeC,
  GenotypeD,
  GenotypeE,
  Genotypeen,
} from '#/ui/tables/genotypeAlleles';
import { GenotypeColor } from '#/ui/tables/GenotypeColor';
import { GetEventIconAndBackground } from '#/ui/tables/GetEventIconAndBackground';
import { getTaskIcon, TaskIcons, TaskIconsNew } from '#/ui/tables/taskIcons';

test.each([
  ['Black(aa B_ C_ D_ E_)', 'a a B _ C _ D _ E _ en en'],
  ['Seal(aa B_ cchlcchl D_ E_)', 'a a B _ cchl cchl D _ E _ en en'],
  ['steel(A_ B_ C_ D_ EsE)', 'A _ B _ C _ D _ Es E en en'],
  ['Blue magpie(A_B_cchd_ddej_)', 'A _ B _ cchd _ d d ej _ en en'],
  ['Black', undefined],
])('the colour %s has the alleles %s', (label, alleles) => {
  // `GenotypeColor` gives null for a label outside its table, and `?.` turns that into the
  // undefined expected for "Black".
  expect(GenotypeColor(label)?.join(' ')).toBe(alleles);
});

test('every colour gives alleles that the fields of their places offer', () => {
  const places = [GenotypeA, GenotypeB, GenotypeC, GenotypeD, GenotypeE, Genotypeen];
  // Two alleles at each of six loci make 12, so indexes 6 and 7 both belong to place 3, the D
  // locus. Collecting the labels that fail makes the failure message name them.
  const faulty = Genotype.filter((label) => {
    const alleles = GenotypeColor(label) ?? [];
    return (
      alleles.length !== 12 ||
      !alleles.every((allele, index) => places[Math.floor(index / 2)]?.some(({ name }) => name === allele))
    );
  });
  expect(faulty).toEqual([]);
});

// Only the icon class is matched, so a grey medkit finds the orange row. The list icon is in the
// older table alone.
test('a stored icon is found whatever its colour class', () => {
  expect(getTaskIcon(TaskIconsNew, 'fa-medkit bg-gray')?.style).toBe('fa-medkit bg-orange');
  expect(getTaskIcon(TaskIcons, 'fa-list-alt bg-orange')?.icon).toBe('list-alt');
  expect(getTaskIcon(TaskIconsNew, 'fa-list-alt bg-orange')).toBeUndefined();
  expect(getTaskIcon(TaskIconsNew, null)).toBeUndefined();
});

// A leading "fa" is skipped in favour of the second word. An unknown class or null falls back to
// the list glyph on the plain background.
test.each([
  ['fa fa-check', 'check', '#D81B60', 'white'],
  ['fa-cutlery bg-red', 'utensils', '#d42d15', 'white'],
  ['fa-calendar bg-gray', 'calendar-alt', '#d2d6de', '#666666'],
  ['fa-rocket', 'list', '#d2d6de', '#666666'],
  [null, 'list', '#d2d6de', '#666666'],
])('a task with the icon %p shows %s', (icon, glyph, background, color) => {
  expect(GetEventIconAndBackground({ icon })).toEqual({ icon: glyph, background, color });
});

test('states come with their country, and none where a country has none', async () => {
  const named = async (name: string) => {
    // A name that isn't in the table gives undefined rather than an empty list, so a misspelt
    // country can't pass as one without states.
    const country = Country.find((row) => row.name === name);
    return country && (await statesOf(country)).map((state) => state.name);
  };
  expect(await named('Canada')).toContain('Ontario');
  expect(await named('Macedonia')).toContain('Bitola');
  expect(await named('Cayman Islands')).toEqual([]);
  expect(await named('Gibraltar')).toEqual([]);
});
