import type { Breeder, BreederList } from '#/api/breeders/Breeder';
import type { BirthReport } from '#/api/breeding/BirthReport';
import type { BreedPlan, BreedPlanBody } from '#/api/breeding/BreedPlan';
import type { ChainPreview } from '#/api/breeding/ChainPreview';
import { planBody } from '#/api/breeding/planBody';
import type { Litter } from '#/api/litters/Litter';
import type { Id, Outcome, Paged } from '#/api/records';
import { today } from '#/core/dates/days';
import { userDate } from '#/core/dates/userDate';
import { createOnce } from '#/core/records/createOnce';
import type { Answer } from '#/core/requests/Answer';
import { del, get, getLong, path, post, postHtml, put } from '#/core/requests/endpoints';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { BlogPost, BroadcastMessage, DashboardMessage, PendingFeature } from './dashboard';
import type { ScheduleWeeks } from './ScheduleWeekEntry';
import type { Task, TaskNotification } from './Task';

const weeksOf: Record<string, string | undefined> = {
  breeder: 'admin/events?for=all&perPage=12&skipBreeders=0&skipLitters=all',
  litter: 'admin/events?for=all&perPage=12&skipBreeders=all&skipLitters=0',
  general: 'admin/events?type=general&perPage=12&skipBreeders=all&skipLitters=0',
};

/** Whose tasks are asked for: one breeder's, one litter's or the user's. */
function eventsOf(id: Id, type: string) {
  if (type === 'breeder') return path`admin/breeders/${id}/events`;
  if (type === 'litter') return path`admin/litters/${id}/events`;
  return 'admin/users/events';
}

/** Breeding plans, the schedule's grid and calendar, notifications and what the dashboard shows. */
export const ScheduleService = {
  getEvents: (type: string) => get<ScheduleWeeks>(weeksOf[type] ?? 'admin/events?for=user&perPage=12'),
  getEventsCalendarEvents: (query: Query) => get<Task[]>('admin/events', query),
  getEventsByStartDate: (id: Id, weekStart: string, type: string) =>
    get<Task[]>(eventsOf(id, type), { weekStart }),
  getAllEvents: async (id: Id, type: string) => {
    const answer = await get<Task[]>(eventsOf(id, type), { archived: 0 });
    if (type !== 'general') return answer;
    const tasks = Array.isArray(answer.data) ? answer.data.filter((task) => task.type === 'general') : null;
    return { ...answer, data: tasks };
  },

  getBreedersForPlans: () => getLong<BreederList>('admin/plans/breeders'),
  getBreedChain: (date = userDate(today())) =>
    get<ChainPreview[]>('admin/events/breedPlanDummyEvents', { date }),
  getLitterChain: () =>
    get<ChainPreview[]>('admin/events/litterPlanDummyEvents', { date: userDate(today()) }),
  makeBreedPlan: createOnce({
    send: (plan: BreedPlanBody) => post<Outcome>('admin/events/makeBreedPlan', plan),
    ask: (_, page): Promise<Answer<Paged<BreedPlan>>> =>
      get('admin/plans', { type: 'active', searchQuery: '', perPage: 10, page }),
    pageOf: ({ data, last_page }) => ({
      data: data?.map((plan) => ({ ...planBody(plan), id: plan.id })),
      last_page,
    }),
    // The server makes the plans of several does together, so the first doe is enough to recognise them.
    entriesOf: ({ buck, doe, does, date }) => ({ buck, doe: doe ?? does?.[0], date }),
  }),
  getBreedPlan: (plan: { id: Id }) => get<BreedPlan>(path`admin/plans/${plan.id}`),
  updateBreedPlan: (plan: BreedPlanBody & { id: Id }) => put<Outcome>(path`admin/plans/${plan.id}`, plan),
  getUserPlans: () => get<BreedPlan[]>('admin/users/plans'),
  getPlanEvents: (planId: Id) => get<Task[]>(path`admin/plans/${planId}/events`),
  getNextLitterId: (planId?: Id | null) =>
    get<{ nextLitterId: number | string; doe?: Breeder }>(
      'admin/users/nextLitterId',
      planId ? { plan_id: planId } : { breeder_id: 0 },
    ),
  /** Reports the birth of a plan's litter, which the server then creates. */
  saveBreedPlan: (report: BirthReport) => post<Litter>('admin/litters', report),
  markAsMissed: (planId: Id) => post<Outcome>(path`admin/plans/${planId}/missed`, null),

  getNotifications: () =>
    get<{ events?: { notifications?: TaskNotification[] }; message?: string }>('admin/notifications'),
  markNotificationAsRead: (id: Id, body: { read: boolean }) =>
    post(path`admin/notifications/${id}/read`, body),
  markNotificationAsSeen: (body: { ids: Id[] }) => post('admin/notifications/seen', body),
  getAnnoucements: () =>
    get<{ broadcast?: BroadcastMessage[]; pending_features?: PendingFeature[] }>(
      'admin/broadcast/active/mobile',
    ),
  deleteAnnoucements: (id: Id) => del(path`admin/broadcast/active/${id}`),
  newFeatureAccept: (feature: PendingFeature) => postHtml(path`admin/features/${feature.id}/opt-in`, feature),

  getZodeziGenes: (body: { genes_id: unknown }) => post<{ genotype?: string }>('admin/getZodeziGenes', body),
  /** Answers with table rows as HTML. */
  fetchGenotypes: (body: { buck: Id; doe: Id }) => postHtml('admin/fetchGenotypes', body),
  getBlogPost: () => get<BlogPost[]>('data/blogs'),
  /** Takes the type of the last message as it was received; the server reads its JSON text. */
  getMessage: (lastType: unknown) =>
    get<DashboardMessage>('data/dashboard/message', { last_type: JSON.stringify(lastType ?? 1) }),
};
