import type { Ailment, AilmentBody } from '#/api/health/Ailment';
import { thisDay } from '#/core/dates/Day';

export type AilmentTexts = { name: string; symptom: string; notes: string };

export const textsOf = (ailment?: Ailment): AilmentTexts => ({
  name: ailment?.name ?? '',
  symptom: ailment?.symptom ?? '',
  notes: ailment?.notes ?? '',
});

/** An ailment that is entered by itself belongs to no animal, and begins today. */
export const newAilment = ({ name, symptom, notes }: AilmentTexts): AilmentBody => ({
  breeder_id: '',
  name,
  symptom,
  start_date: thisDay(),
  notes,
  status: 'active',
  kit_id: '',
});

const statuses: readonly unknown[] = ['active', 'suspended', 'cured'];

export const changedAilment = (ailment: Ailment, texts: AilmentTexts): Ailment => ({
  ...ailment,
  ...texts,
  breeder_id: ailment.breeder?.id ?? '',
  status: statuses.includes(ailment.status) ? ailment.status : 'active',
});
