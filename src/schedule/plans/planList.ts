import { getBreedPlans, setBreedPlans } from '#/api/LocalCache';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import { TaskService } from '#/api/tasks/TaskService';
import { readUserDate } from '#/core/dates/userDate';
import { alertRefusal } from '#/core/requests/refusal';

const pageSize = 10;

export type PlanType = 'active' | 'archived';
export type PlanQuestion = { type: PlanType; search: string };

type Plans = Awaited<ReturnType<typeof TaskService.getPlans>>;

/** The user's breedings, those in progress or those that are over. */
export const planList = {
  pageSize,
  endThreshold: 0.8,
  ask: ({ type, search }: PlanQuestion, page: number) =>
    TaskService.getPlans({ type, searchQuery: search, perPage: pageSize, page }),
  pageOf: (data: NonNullable<Plans['data']>) => data,
  copyOf: ({ type, search }: PlanQuestion) =>
    search
      ? null
      : {
          read: () => getBreedPlans(type),
          write: (plans: BreedPlan[]) => setBreedPlans(type, plans),
        },
  onRefused: (answer: Plans) => alertRefusal(answer),
};

/** The newest first; breedings of one day keep their order. */
export const newestFirst = (plans: readonly BreedPlan[]) =>
  plans
    .map((plan) => ({ plan, date: Number(readUserDate(plan.date)) }))
    .sort((one, other) => other.date - one.date)
    .map(({ plan }) => plan);
