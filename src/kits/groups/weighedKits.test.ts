import type { Kit } from '#/api/kits/Kit';
import { averageWeight, enteredWeight, weighedKit, type TypedWeight } from './weighedKits';

const typedIn = (typed: TypedWeight['typed']): TypedWeight => ({
  typed,
  unit: typeof typed === 'string' ? 'Kilograms' : 'Pound/Ounces',
});

test.each<[TypedWeight['typed'], number | undefined]>([
  [{ pounds: '2.5', ounces: '' }, 40],
  [{ pounds: '3', ounces: '' }, 48],
  [{ pounds: '', ounces: '7.5' }, 7.5],
  [{ pounds: '', ounces: '' }, undefined],
  [{ pounds: '.', ounces: '1' }, undefined],
  [' 1.25 ', 1.25],
  ['', undefined],
])('the fields %j weigh %j', (typed, amount) => {
  expect(enteredWeight(typedIn(typed))?.amount).toBe(amount);
});

test('every kit is sent with the day and in its own unit, and one not weighed with its old weight', () => {
  const kit: Kit = { id: 1, current_weight: 20, weight_unit_short: 'g' };
  const dated = { ...kit, current_weight_date: '1000' };
  expect(weighedKit(kit, null, 1000)).toEqual(dated);
  const weight = { amount: 1.25, unit: 'Kilograms' } as const;
  expect(weighedKit(kit, weight, 1000)).toEqual({ ...dated, current_weight: 1250 });
  expect(weighedKit({ id: 2 }, weight, 1000).current_weight).toBe(weight);
});

test.each<[TypedWeight['typed'], number, string]>([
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
  expect(averageWeight(typedIn(total), count)).toBe(average);
});
