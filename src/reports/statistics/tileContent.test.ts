import { StatisticTypes } from '#/core/enums/statistics';
import { GlobalSettings } from '#/core/settings/GlobalSettings';

import { tileContent } from './tileContent';

const { ActiveBreeder, AgeToBtcher, GrowthRate, Kits, KitsBorn, Ledger, SurvivalRate } = StatisticTypes;

test.each([
  [
    SurvivalRate,
    { survivalRate: 87.5, kitsTotal: '10', diedKitsTotal: 3 },
    { main: '87.5%', third: '7 Live Kits, 3 Died' },
  ],
  [Kits, { kitsTotal: 25, littersTotal: 4 }, { main: '25 in 4 Litters', third: 'Ave Litter: 6 Kits' }],
  [Kits, { kitsTotal: 0, littersTotal: 0 }, { third: 'Ave Litter: 0 Kits' }],
  [
    Ledger,
    { debits: '120.75', credits: 20.5 },
    { title: '$100', main: 'Income: $120.75', third: 'Expenses: $20.5' },
  ],
  [AgeToBtcher, { butchAverageWeight: 72 }, { third: 'Ave Butcher Weight: 4 lbs 8.00 oz' }],
  [ActiveBreeder, {}, { main: '0 Does' }],
  [KitsBorn, { diedKitsTotal: 2 }, { third: '2 Died/Culled', fourth: undefined }],
])('%s of %j', (type, figures, content) => {
  Object.assign(GlobalSettings, { WeightUnit: 'lbs-oz' });
  expect(tileContent(type, figures)).toMatchObject(content);
});

test('pelts and meat, a litter and a tall tile change what is told', () => {
  const figures = { butcheredKitsTotal: 4, diedKitsTotal: 2, growthRateBest: 1.2, kitWeighAvg: '2 lbs' };
  expect(tileContent(KitsBorn, figures, { isPeltsMeat: true })).toMatchObject({
    third: '4 Butchered',
    fourth: '2 Died/Culled',
  });
  expect(tileContent(GrowthRate, { ...figures, ageDays: 30 }, { isFromLitter: true })).toMatchObject({
    main: '1.2',
    third: '2 lbs in 30 days',
    isTall: false,
  });
  expect(tileContent(GrowthRate, figures, { isSmall: true }).isTall).toBe(true);
});
