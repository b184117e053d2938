import type { Query } from '#/core/requests/queryStringBuilder';

export const taskTabs = ['active', 'general', 'breeder', 'litter', 'archived'] as const;
export type TaskTab = (typeof taskTabs)[number];

/** What narrows the task list: a breed of the subjects, and a kind of work. */
export type TaskFilter = { breed: string; subtype: string };

/** Which tasks a list shows, up to and with a page. */
export type TaskQuestion = TaskFilter & { tab: TaskTab; keyword: string; page: number };

export const tasksAPage = 30;

export const firstQuestion: TaskQuestion = { tab: 'active', keyword: '', breed: '', subtype: '', page: 1 };

/** Whether only some tasks of the tab are wanted. */
export const isSearch = ({ keyword, breed, subtype }: TaskQuestion) => Boolean(keyword || breed || subtype);

/** The query as the server wants it, with its empty members. */
export function taskQuery({ tab, keyword, breed, subtype, page }: TaskQuestion): Query {
  return {
    active: tab === 'active',
    type: tab === 'active' || tab === 'archived' ? 'general,litter,breeder' : tab,
    perPage: tasksAPage,
    searchQuery: keyword.toLowerCase(),
    page,
    order: 'date|asc',
    'filters[subtype]': subtype,
    'filters[breed]': breed,
    'filters[type]': '',
    breeder_id: 0,
    litter_id: 0,
    ...(tab === 'archived' && { archived: true, expired: true }),
  };
}
