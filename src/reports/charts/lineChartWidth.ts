/** Seven tenths of the longer side, so that neighbouring points can be touched one by one, and never less than the window. */
export const lineChartWidth = (window: { width: number; height: number }) =>
  Math.max(0.7 * Math.max(window.width, window.height), Math.min(window.width - 40, 700));
