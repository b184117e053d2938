import { AppAlert } from '#/core/alerts';

import { pickedRange, type ReportRange } from './reportRange';

/** Hands on what was picked, or asks for a first day. */
export function takeRange(from: string, to: string, onChange: (range: ReportRange) => void) {
  if (from && to) onChange(pickedRange(from, to));
  else AppAlert.show('Error', 'Please select date range first');
}
