/*
 * Picks the chart for a report by its type. Meat produced goes to the pie together with a total
 * summed here from the rows; every other type goes to the bars, unless its one row holds nothing
 * but zeros.
 */
import { ReportTypes } from '#/core/enums/statistics';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import { noChartText } from '#/reports/charts/NoChart';
import { ReportBarChartNew } from '#/reports/charts/ReportBarChartNew';
import { ReportPieChart } from '#/reports/charts/ReportPieChart';
import type { ReportRow } from '#/reports/charts/ReportRow';

/** A pie for what adds up to a whole, and bars for everything else. */
export function ReportChart({ type, rows }: { type: ReportTypes; rows: ReportRow[] }) {
  if (type === ReportTypes.MeatProduced) {
    // Two decimals are kept even for whole sums: 3 and 4 give "7.00".
    const total = rows.reduce((sum, { value }) => sum + value, 0).toFixed(2);
    return <ReportPieChart data={{ data: rows, total }} />;
  }
  const [only] = rows;
  if (only && rows.length === 1 && !only.value && !only.value1)
    return <NoRecordsView showInfo={false} title={noChartText} />;
  return <ReportBarChartNew data={rows} type={type} />;
}
