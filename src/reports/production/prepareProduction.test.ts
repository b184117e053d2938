/*
 * Checks how does and their litters become chart lines, with fixtures that hold gaps in ages and
 * weights. The weight unit is a global setting, so both tests set it before they prepare anything.
 */
import type { LitterGrowthCurve, ProductionReportDoe } from '#/api/reports/reports';
import { GlobalSettings } from '#/core/settings/GlobalSettings';

import { prepareProduction } from './prepareProduction';

/**
 * Fills the day curve alone, which leaves week and month empty for the second test.
 */
const litter = (id: number, day: LitterGrowthCurve) => ({
  id,
  given_id: `L${id}`,
  production: { day, week: { datesMax: [], weightSum: [] }, month: { datesMax: [], weightSum: [] } },
});
const does: ProductionReportDoe[] = [
  { id: 1, name: 'Maple', litters: [] },
  {
    id: 2,
    name: 'Sable',
    litters: [
      litter(5, { datesMax: [], weightSum: [] }),
      litter(6, { datesMax: [7, 14, null, null], weightSum: [37, null, 50, null] }),
      litter(7, { datesMax: [7], weightSum: [40] }),
    ],
  },
];

// Maple has no litters and gives the origin point. Of L6, 37 ounces are 37 / 16 = 2.31 pounds, the
// missing weight at 14 becomes 0, and the weight of 50 is dropped for want of an age. L5 has no
// points, so Sable is listed with L6.
test('each litter with weights is a line of its doe', () => {
  Object.assign(GlobalSettings, { WeightUnit: 'lbs-oz' });
  const { allLittersWeighs, selectedDoes } = prepareProduction(does, 'day');
  expect(allLittersWeighs.map(({ doeId, values }) => [doeId, values.map(({ x, y }) => [x, y])])).toEqual([
    [undefined, [[0, 0]]],
    [
      2,
      [
        [7, 2.31],
        [14, 0],
      ],
    ],
    [2, [[7, 2.5]]],
  ]);
  expect(selectedDoes).toEqual([
    { id: 0 },
    { id: 2, name: 'Sable', litter: 'Litter L6', color: allLittersWeighs[1]?.color },
  ]);
});

// The entry with id 0 is Maple's, who has no litters in any period; Sable has litters but no week
// curve, and adds nothing.
test('a doe without weights in the period is left out', () => {
  Object.assign(GlobalSettings, { WeightUnit: 'kg' });
  expect(prepareProduction(does, 'week').selectedDoes).toEqual([{ id: 0 }]);
  expect(prepareProduction([], 'day')).toEqual({ allLittersWeighs: [], selectedDoes: [] });
});
