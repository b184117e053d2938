/*
 * Checks, table by table, which weight, marks and status word are derived from a kit's raw fields.
 */
import type { Kit } from '#/api/kits/Kit';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { marksOf, statusOf, weightOf } from './litterKitFacts';

/**
 * Months count from 0, so 2 is March. The time is local.
 */
const march = (day: number, hour = 0) => new Date(2026, 2, day, hour).getTime();

// Of two weighings on 5 March, at 8 and at 17 hours, the earlier one is expected. The 20 ounces
// split into one pound of 16 and 4 over.
test.each<[string, Partial<Kit>, string | null]>([
  ['the newest day', { weight: [3, 4], weight_date: [march(1), march(5)] }, '4.00 KG'],
  ['the first of one day', { weight: [3, 4], weight_date: [march(5, 8), march(5, 17)] }, '3.00 KG'],
  ['no date is today', { weight: [3, 1.5], weight_date: [march(5), null] }, '1.50 KG'],
  ['ounces', { weight: [20], weight_date: [march(1)], weight_unit_short: 'lbs-oz' }, '1 lbs 4.00 oz'],
  ['the unit of the kit', { weight: [1500], weight_date: [march(1)], weight_unit_short: 'g' }, '1500.00 G'],
  ['never weighed', { weight: null }, null],
])('weight: %s', (_case, kit, text) => {
  // The fallback for kits without a unit of their own; the case in grams shows that the kit's unit
  // wins.
  Object.assign(GlobalSettings, { WeightUnit: 'kg' });
  expect(weightOf(kit as Kit)).toBe(text);
});

const living = { id: 1, alive: 1, survived: 1, improved: 0 } as const;

// Icons are expected in the order of the marks table. An archived dead kit loses its heart but
// keeps "Died", because the status looks at the death reason before the archive.
test.each<[string, Kit, string[], string]>([
  ['living', living, [], ''],
  [
    'sold and archived',
    { ...living, sold_at: '2026-03-01', archived: 1 },
    ['dollar-sign', 'archive'],
    'Sold',
  ],
  ['butchered', { ...living, alive: 0 }, ['utensils'], 'Butchred'],
  ['dead', { ...living, alive: 0, survived: 0, death_reason: 'Heat' }, ['heart'], 'Died'],
  [
    'dead and archived',
    { ...living, alive: 0, survived: 0, death_reason: 'Heat', archived: 1 },
    ['archive'],
    'Died',
  ],
  ['a breeder now', { ...living, alive: 0, improved: 1 }, ['venus-mars'], 'Transformed to breeder'],
  ['fostered in and culled', { ...living, foster: 1, culled: 1 }, ['cut', 'copy'], 'Culled'],
])('marks and status of a kit that is %s', (_case, kit, icons, status) => {
  expect(marksOf(kit, false).map(({ icon }) => icon)).toEqual(icons);
  expect(statusOf(kit, true)).toBe(status);
});

test('where butchering is no subject, its word is not told', () => {
  expect(statusOf({ ...living, alive: 0, foster: 1 }, false)).toBe('Foster');
});
