/*
 * Renders the chart to check how a choice narrows its lines, and calls seriesOf directly for the
 * values behind a litter. The accessibility label holds the count of lines, so the tests read that
 * instead of the drawn paths.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { GlobalSettings } from '#/core/settings/GlobalSettings';

import type { ProductionChartData } from './ProductionChartData';
import { ReportLineChartNew } from './ReportLineChartNew';
import { seriesOf } from './seriesOf';

const line = (doeId: number) => ({ doeId, color: 'red', values: [{ x: 14, y: 2 }] });
const data: ProductionChartData = {
  allLittersWeighs: [line(1), line(1), line(2)],
  selectedDoes: [{ id: 1, name: 'Maple' }, { id: 2, name: 'Sable' }, { id: 0 }],
};
const lines = (count: number) =>
  screen.getByLabelText(`Weight by age, ${count} ${count === 1 ? 'line' : 'lines'}`);

test('a doe narrows the chart to her litters until the owner draws it again', () => {
  const { rerender } = render(<ReportLineChartNew data={data} />);
  lines(3);
  // A doe without litters has no name to press.
  expect(screen.getAllByRole('radio')).toHaveLength(3);
  fireEvent.press(screen.getByText('Maple'));
  lines(2);
  expect(screen.getByRole('radio', { name: /Maple/, checked: true })).toBeTruthy();
  // The data is the same object, but the rerender brings new props, and that alone puts the choice
  // back to all lines.
  rerender(<ReportLineChartNew data={data} />);
  lines(3);
});

test('without anybody to choose there is nothing to draw', () => {
  render(<ReportLineChartNew data={{ ...data, selectedDoes: [] }} />);
  screen.getByText('No data available to generate report!');
});

test('a litter shows the weights of its kits in decimal pounds', () => {
  Object.assign(GlobalSettings, { WeightUnit: 'lbs-oz' });
  const kits = { datasets: [{ data: [{ x: 14, y: 41 }] }, { data: [{ x: 14, y: null }] }] };
  const litters = { ...data, litterProductionData: { 7: kits } };
  // 41 / 16 is 2.5625, rounded to 2.56. A kit without a weight counts as 0 and keeps its place.
  expect(seriesOf(litters, 7)[0]?.values).toEqual([
    { x: 14, y: 2.56 },
    { x: 14, y: 0 },
  ]);
  // An id with neither kits nor a line gives an empty list instead of an error.
  expect(seriesOf(litters, 8)).toEqual([]);
});
