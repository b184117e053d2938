import { GlobalSettings } from '#/core/settings/GlobalSettings';

import { breederRows, kitStatus, meatProduced } from './breederRows';

beforeEach(() => Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY', WeightUnit: 'lbs-oz' }));

test('litters become bars where they have something to show', () => {
  const weight = {
    id: 1,
    name: 'Maple',
    totalCost: '12.5',
    misses: [{ id: 1, name: 'Maple', misses_count: 0 }],
    litters: [
      {
        id: 5,
        given_id: 'A1',
        kits_amount: 8,
        kits_died: '3',
        avgKitWeight: 41.126,
        born: '01/01/2023',
        butchered_at: '2023-03-26 10:00:00',
        butchered: 2,
      },
      { id: 6, given_id: 'A2', kits_amount: 0, kits_died: 0, butchered_at: null, butchered: 0 },
    ],
  };
  const rows = breederRows({ weight });
  expect(rows.misses).toEqual([]);
  expect(rows.costs).toEqual([{ id: 1, name: 'Maple', value: 12.5 }]);
  expect(rows.litterSizes).toEqual([{ id: 5, name: 'litter A1', value: 8 }]);
  expect(rows.liveAndDeadKits.map(({ value, value1 }) => [value, value1])).toEqual([
    [5, 3],
    [0, 0],
  ]);
  // Two kits butchered on one day are as old as one.
  expect(rows.butcherAges).toEqual([{ id: 5, name: 'A1', value: 84 }]);
  expect(rows.averageWeights.map(({ value }) => value)).toEqual([41.13, 0]);
  expect(breederRows({ weight: { ...weight, totalCost: 0 } }).costs).toMatchObject([{ value: 0 }]);
  expect(breederRows({}).costs).toEqual([]);
});

test('the fates of kits are shown whole, or not at all', () => {
  const { data, total } = kitStatus({ sold: { count: 3, percentage: 33.7 } });
  expect([data.length, total]).toEqual([7, 100]);
  expect(data[1]).toMatchObject({ name: 'Sold (3 / 33%)', value: 33 });
  expect(kitStatus({ sold: { count: 0, percentage: 0 } }).data).toEqual([]);
});

test('meat is told in the weights of the account', () => {
  const littersTopMeat = [
    { given_id: 'A1', totalMeat: 20 },
    { given_id: 'A2', totalMeat: '32' },
  ];
  const meat = meatProduced({ meat: { littersTopMeat } });
  expect(meat?.data.map(({ name }) => name)).toEqual(['A1 - 1 lbs 4 oz', 'A2 - 2 lbs']);
  expect(meat?.total).toBe('3 lbs 4 oz');
  expect(meatProduced({ meat: { littersTopMeat: [] } })).toEqual({ data: [], total: '0 lbs' });
  expect(meatProduced({})).toBeNull();
});
