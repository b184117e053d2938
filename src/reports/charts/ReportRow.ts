/** One bar of a chart, or one slice of a pie. */
export type ReportRow = {
  id: number | string;
  name: string;
  value: number;
  /** Stands below the value in the same bar. */
  value1?: number;
  /** Of a slice and its line in the legend, where the owner chooses it. */
  color?: string;
};

/** The slices of a pie, and what they come to. */
export type PieReportData = { data: ReportRow[]; total: number | string };
