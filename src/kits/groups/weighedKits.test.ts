import type { Kit } from '#/api/kits/Kit';
import { averageWeight, enteredWeight, weighedKit, type TypedWeight } from './weighedKits';

test.each<[TypedWeight, number | string | null]>([
  [{ pounds: '2.5', ounces: '' }, 40],
  [{ pounds: '3', ounces: '' }, 48],
  [{ pounds: '', ounces: '7.5' }, 7.5],
  [{ pounds: '', ounces: '' }, null],
  [{ pounds: '.', ounces: '1' }, null],
  [' 1.25 ', '1.25'],
  ['', null],
])('the fields %j weigh %j', (entry, weight) => {
  expect(enteredWeight(entry)).toBe(weight);
});

test('every kit is sent with the day, and one not weighed with its old weight', () => {
  const kit: Kit = { id: 1, current_weight: 20 };
  const dated = { id: 1, current_weight_date: '1000' };
  expect(weighedKit(kit, undefined, 1000)).toEqual({ ...dated, current_weight: 20 });
  expect(weighedKit(kit, { pounds: '2', ounces: '1' }, 1000)).toEqual({ ...dated, current_weight: 33 });
});

test.each<[TypedWeight, number, string]>([
  ['10', 4, '2.50'],
  ['2.01', 2, '1.01'],
  ['0', 4, ''],
  ['5', 0, ''],
  [{ pounds: '5', ounces: '4' }, 2, '2.50 lbs 2 oz'],
  [{ pounds: '5', ounces: '3' }, 2, '2.50 lbs 2 oz'],
  [{ pounds: '5.25', ounces: '' }, 2, '2.50 lbs 2 oz'],
  [{ pounds: '5', ounces: '' }, 2, '2.50 lbs'],
  [{ pounds: '', ounces: '12' }, 2, '6 oz'],
  [{ pounds: '', ounces: '' }, 2, ''],
])('%j over %i kits are %j each', (total, count, average) => {
  expect(averageWeight(total, count)).toBe(average);
});
