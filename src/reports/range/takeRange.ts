import { AppAlert } from '#/core/alerts';

import { pickedRange, type ReportRange } from './reportRange';

/** Hands on what was picked, or asks for a first day. */
export function takeRange(from: string, to: string, onChange: (range: ReportRange) => void) {
  const range = pickedRange(from, to);
  if (range) onChange(range);
  else AppAlert.show('Error', 'Please select date range first');
}
