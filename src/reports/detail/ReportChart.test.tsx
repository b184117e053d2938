/*
 * Checks the way from a server answer to a chart in two tables of cases: first that reportRows
 * turns each shape of answer into rows, then that ReportChart shows the expected text for given
 * rows.
 */
import { render, screen } from '@testing-library/react-native';

import { ReportTypes } from '#/core/enums/statistics';

import { ReportChart } from './ReportChart';
import { reportRows } from './reportRows';

const none = 'No data available to generate report!';
const { ButcherAge, CauseOfDeath, LiveAndDiedKits, LitterSize, MeatProduced } = ReportTypes;

// An empty figure counts as 0 and digits in a string as a number. An answer without the expected
// shape gives no rows rather than an error.
test.each([
  [ButcherAge, [{ tattoo: '109', name: 'Maple', butcher_age: '' }], [{ id: '109', name: 'Maple', value: 0 }]],
  [
    LiveAndDiedKits,
    [{ tattoo: '109', name: 'Maple', live_kits: '7', dead_kits: 2 }],
    [{ id: '109', name: 'Maple', value: 7, value1: 2 }],
  ],
  [
    CauseOfDeath,
    { statistics: { reasonsForDeath: { Heat: 3, 'GI stasis': '2' } } },
    [
      { id: 0, name: 'Heat', value: 3 },
      { id: 1, name: 'GI stasis', value: 2 },
    ],
  ],
  [CauseOfDeath, {}, []],
  [LitterSize, { message: 'No' }, []],
])('%s of %j', (type, answer, rows) => {
  expect(reportRows(type, answer)).toEqual(rows);
});

const row = (value: number, value1?: number) => ({ id: value, name: `Doe ${value}`, value, value1 });

// A single row of zeros reads as no data, yet two such rows are drawn. Doe 3 is expected ahead of
// Doe 0 though the rows come the other way round.
test.each([
  [LitterSize, [], none],
  [LitterSize, [row(0)], none],
  [LiveAndDiedKits, [row(0, 4)], 'Doe 0 0 live, 4 dead'],
  [LiveAndDiedKits, [row(0, 0)], none],
  [LiveAndDiedKits, [row(0, 4), row(3, 1)], 'Doe 3 3 live, 1 dead, Doe 0 0 live, 4 dead'],
  [LitterSize, [row(0), row(0)], 'Doe 0 0, Doe 0 0'],
  [MeatProduced, [], none],
  [MeatProduced, [row(3), row(4)], 'Total: 7.00'],
])('%s with the rows %j reads "%s"', (type, rows, text) => {
  render(<ReportChart rows={rows} type={type} />);
  // The text may be visible or only an accessibility label; getByLabelText throws when it is
  // neither.
  expect(screen.queryByText(text) ?? screen.getByLabelText(text)).toBeTruthy();
});
