import type { Litter } from '#/api/litters/Litter';
import { readDay } from '#/core/dates/Day';
import type { BirthReport } from './BirthReport';

/** Whether the litter is as the report has it. */
export const isLitterOf = (litter: Litter, { born, given_id, kits_amount, dead_kits_amount }: BirthReport) =>
  (!given_id || litter.given_id === given_id) &&
  readDay(litter.born)?.iso === born.iso &&
  Number(litter.kits_live) === Number(kits_amount) &&
  Number(litter.kits_died ?? 0) === Number(dead_kits_amount);
