/*
 * Checks which weights the production panel shows as period and choice change, and how kit weights
 * are joined into lines. One small fixture serves both tests: kits have weights by day but not by
 * week, and the breeder has them by week.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import type { ProfileDetailAnswer } from '#/api/reports/ProfileStatistics';
import { GlobalSettings } from '#/core/settings/GlobalSettings';

import { BreederProduction } from './BreederProduction';
import type { ProductionView } from './ProductionView';
import { kitProduction, litterProduction } from './profileProduction';

const kit = (id: number, x: number, y: number) => ({
  data: [{ x, y, litterData: { id, given_id: `A${id}` } }],
});
const detail: ProfileDetailAnswer = {
  weight: { id: 1, name: 'Maple' },
  datasets: { day: { datasets: [kit(5, 14, 41), kit(6, 7, 16)] }, week: [] },
  breeder_production: { week: { datasets: [{ data: [{ x: 70, y: 64 }] }] } },
};

/**
 * Holds the view as a parent would, because the panel keeps none itself and would otherwise not
 * react to a press.
 */
function Chart() {
  const [view, setView] = useState<ProductionView>({ period: 'day', weights: 'kits' });
  return <BreederProduction hasLitters detail={detail} production={{}} view={view} onViewChange={setView} />;
}

/**
 * getByRole throws when nothing matches, so the call is an expectation in itself.
 */
const isShown = (name: string) => screen.getByRole('radio', { name, checked: true });

// Week has no kit weights, so the panel falls back to the breeder. Pressing the kits' switch shows
// them all the same, and they are still shown after the change to Day.
test('a period without weights of kits shows the breeder, unless the kits are asked for', () => {
  render(<Chart />);
  isShown('Kit Weight Performance');
  screen.getByText('A6');
  fireEvent.press(screen.getByText('Week'));
  isShown('Breeder Weight Performance');
  expect(screen.queryByText('All')).toBeNull();
  fireEvent.press(screen.getByText('Kit Weight Performance'));
  isShown('Kit Weight Performance');
  fireEvent.press(screen.getByText('Day'));
  // The litters of the day are back to be chosen from.
  screen.getByText('A5');
});

// 41 ounces are 41 / 16 = 2.5625, shown as 2.56, and 16 ounces are 1 pound. Both kits' points end
// up in one line that carries the id 6, while A5 and A6 stay separate entries to choose from.
test('all kits of a breeder share one line, and so do those of a litter', () => {
  Object.assign(GlobalSettings, { WeightUnit: 'lbs-oz' });
  const values = [
    { x: 14, y: 2.56 },
    { x: 7, y: 1 },
  ];
  const { allLittersWeighs, selectedDoes } = kitProduction(detail, {}, 'day');
  expect(allLittersWeighs).toEqual([expect.objectContaining({ values, label: '6', doeId: 6 })]);
  expect(selectedDoes.map(({ name }) => name)).toEqual(['A5', 'A6']);

  const litter = litterProduction({ datasets: detail.datasets }, 'day');
  expect(litter?.allLittersWeighs).toEqual([expect.objectContaining({ values })]);
  // A period with no kit weights gives null rather than an empty chart.
  expect(litterProduction({ datasets: detail.datasets }, 'week')).toBeNull();
});
