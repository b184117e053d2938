import { BreederService } from '#/api/breeders/BreederService';
import { planBody } from '#/api/breeding/planBody';
import type { Id } from '#/api/records';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { accepted, type Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import type { Litter } from './Litter';

/** The litter that was reported for a breeding, or null. No litter names its breeding. */
export async function findLitterOfPlan(planId: Id): Promise<Answer<{ litter: Litter | null }>> {
  const answer = await ScheduleService.getBreedPlan({ id: planId });
  const { data: plan } = answer;
  if (!plan || isRefused(answer)) return answer as Answer<never>;
  const { doe } = planBody(plan);
  if (Number(plan.birthed) !== 1 || !doe) return accepted({ litter: null });
  const litters = await BreederService.getLittersByBreeder(doe, { order: 'born|asc' });
  if (isRefused(litters) || !litters.data) return litters as Answer<never>;
  const litter = litters.data.find(({ bred }) => bred === plan.date) ?? litters.data.at(-1);
  // The birth was reported, but the doe has no litters: another device has just switched the account to another farm.
  if (!litter) return { status: 404, ok: false, data: null };
  return accepted({ litter });
}
