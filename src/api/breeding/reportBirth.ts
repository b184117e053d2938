import { ScheduleService } from '#/api/tasks/ScheduleService';
import { isRefused } from '#/core/requests/refusal';
import type { BirthReport } from './BirthReport';

/**
 * Reports a birth, from which the server makes the litter. If the form was saved before the next free ID had loaded,
 * the litter gets that ID now.
 */
export async function reportBirth(report: BirthReport) {
  if (report.given_id) return ScheduleService.saveBreedPlan(report);
  const next = await ScheduleService.getNextLitterId(report.breedplan);
  const given_id = String((!isRefused(next) && next.data?.nextLitterId) || '');
  return ScheduleService.saveBreedPlan({ ...report, given_id });
}
