import { AppAlert } from '#/core/alerts';
import { today } from '#/core/dates/days';
import { isoDay } from '#/core/dates/userDate';

import type { ReportRange } from './reportRange';

/** Hands on what was picked, or asks for a first day. Where only that was picked, the range lasts until today. */
export function takeRange(from: string, to: string, onChange: (range: ReportRange) => void) {
  const now = isoDay(today());
  if (from && to) onChange({ from, to: from === to && from < now ? now : to });
  else AppAlert.show('Error', 'Please select date range first');
}
