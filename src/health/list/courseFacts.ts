import type { Treatment } from '#/api/health/Treatment';
import type { Fact } from '#/ui/cards/FactRows';

/** How a treatment is given. */
export const courseFacts = (treatment: Treatment): Fact[] => [
  ['Notes:', treatment.notes],
  ['Medication:', treatment.medication],
  ['Schedule:', amount(treatment.schedule_value, treatment.schedule_type)],
  ['Dosage:', amount(treatment.dosage_value, treatment.dosage_type)],
  ['Type:', treatment.type],
  ['Method:', treatment.method],
  ['Withdrawal End:', treatment.withdrawal_end],
];

function amount(value: Treatment['dosage_value'], unit: string | null | undefined) {
  return value === null || value === undefined || value === '' ? null : `${value} ${unit ?? ''}`.trim();
}
