import type { Breeder } from '#/api/breeders/Breeder';
import type { Flag } from '#/api/records';
import { emptyFilter } from '#/breeders/filters/emptyFilter';
import { readIsoDay, userDate } from '#/core/dates/userDate';
import { timeZone } from '#/core/dates/timeZone';
import type { BreederSorting } from '#/core/enums/listChoices';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { BreederFilter } from '#/ui/tables/BreederFilter';
import type { BreederQuestion } from './BreederQuestion';

export const pageSize = 10;

const orders: Record<BreederSorting, string> = {
  ID: 'tattoo|asc',
  Name: 'name|asc',
  'Name (desc)': 'name|desc',
  Cage: 'cage|asc',
  Breed: 'breed|asc',
  'Age (asc)': 'date_of_birth|asc',
  'Age (desc)': 'date_of_birth|desc',
};

const inactive = ['archived', 'butchered', 'sold', 'culled', 'died'] as const;
type StatusFlag = (typeof inactive)[number] | 'open' | 'all';

/** Which breeders are asked for by their status. Without a flag, those that are active. */
function statusFlags({ type, filter }: Pick<BreederQuestion, 'type' | 'filter'>): Record<StatusFlag, Flag> {
  const status = filter.status.id ? filter.status.name.toLowerCase() : '';
  const isSet = (flag: StatusFlag) => {
    if (flag === 'all') return type === 'All' && (!status || status === 'open');
    return status ? flag === status : type === 'Inactive' && flag !== 'open';
  };
  const flags = [...inactive, 'open', 'all'] as const;
  return Object.fromEntries(flags.map((flag) => [flag, isSet(flag) ? 1 : 0])) as Record<StatusFlag, Flag>;
}

const day = (isoDay: string) => userDate(readIsoDay(isoDay));
const categoryOf = ({ category }: BreederFilter) => (category && category.id) || '';
const bredOf = ({ bred }: BreederFilter) => String((bred && bred.value) ?? '');

function query(question: BreederQuestion, page: number): Query {
  const { filter } = question;
  const { all, archived, culled, sold, butchered, died, open } = statusFlags(question);
  return {
    page,
    perPage: pageSize,
    order: orders[question.sorting],
    all,
    archived,
    culled,
    sold,
    to_cull: 0,
    butchered,
    died,
    sex: { Does: 'doe', Bucks: 'buck', '': '' }[filter.isDoe],
    'filters[name]': filter.name,
    'filters[breed]': filter.breed,
    'filters[cage]': filter.cage,
    'filters[color]': filter.color,
    'filters[prefix]': filter.prefix,
    'filters[tattoo]': filter.id,
    'filters[date_of_birth][from]': day(filter.bornFrom),
    'filters[date_of_birth][to]': day(filter.bornTo),
    'filters[aquired][from]': day(filter.acquiredFrom),
    'filters[aquired][to]': day(filter.acquiredTo),
    'filters[category_id]': categoryOf(filter),
    'filters[bred]': open ? false : bredOf(filter),
    searchQuery: question.search.toLowerCase(),
    update_weight_format: true,
    timezone: timeZone(),
  };
}

/** Names the device's copy of a list. Copies outlive versions of the app, so the form of the key stays. */
function cacheKey(question: BreederQuestion): string {
  const { filter, tab, sorting } = question;
  const { all, archived, butchered, culled, sold, died } = statusFlags(question);
  const { name, id, breed, cage, color, prefix, bornFrom, bornTo, acquiredFrom, acquiredTo } = filter;
  const days = [bornFrom, bornTo, acquiredFrom, acquiredTo].map(day);
  return [
    filter.isDoe,
    filter.status.id ? filter.status.name : '',
    tab,
    orders[sorting],
    ...[all, archived, butchered, culled, sold, died],
    [name, id, breed, cage, color, prefix, ...days, categoryOf(filter), bredOf(filter)].join('_'),
  ].join('');
}

export type BreederTag = {
  key: Exclude<keyof BreederFilter, `${string}${'From' | 'To'}`> | 'born' | 'acquired';
  title: string;
};

/** What the filter narrows the list by, each as a tag that can be removed. */
function tags(filter: BreederFilter): BreederTag[] {
  const chosen = (choice: BreederFilter['category']) => (choice && choice.id ? choice.name : '');
  const range = (from: string, to: string) => from && [from, to].filter(Boolean).map(day).join(' - ');
  const rows: [key: BreederTag['key'], text: string, label?: string][] = [
    ['status', chosen(filter.status)],
    ['bred', chosen(filter.bred), 'Bred'],
    ['category', chosen(filter.category), 'Category'],
    ['breed', filter.breed, 'Breed'],
    ['prefix', filter.prefix, 'Prefix'],
    ['name', filter.name, 'Name'],
    ['cage', filter.cage, 'Cage'],
    ['isDoe', filter.isDoe],
    ['color', filter.color, 'Color'],
    ['id', filter.id, 'Id'],
    ['born', range(filter.bornFrom, filter.bornTo), 'Born'],
    ['acquired', range(filter.acquiredFrom, filter.acquiredTo), 'Acquired'],
  ];
  return rows
    .filter(([, text]) => text)
    .map(([key, text, label]) => ({ key, title: label ? `${label}: ${text}` : text }));
}

/** The filter without what a tag stands for. */
function clearTag(filter: BreederFilter, key: BreederTag['key']): BreederFilter {
  if (key === 'born') return { ...filter, bornFrom: '', bornTo: '' };
  if (key === 'acquired') return { ...filter, acquiredFrom: '', acquiredTo: '' };
  return { ...filter, [key]: emptyFilter()[key] };
}

/** Whether nothing narrows the list, so that an empty one means a rabbitry without breeders. */
function isUnfiltered(question: BreederQuestion): boolean {
  const isFlagged = Object.values(statusFlags(question)).some(Boolean);
  const { bornTo, acquiredTo } = question.filter;
  return !question.search && !isFlagged && !tags(question.filter).length && !bornTo && !acquiredTo;
}

/** A list of open breeders shows the does that can be bred, whatever else the server sends. */
function drawn(rows: readonly Breeder[], { filter }: Pick<BreederQuestion, 'filter'>): readonly Breeder[] {
  if (filter.status.name !== 'Open') return rows;
  return rows.filter(({ sex, pregnant }) => sex !== 'buck' && !pregnant);
}

/** Whether a breeder whose status has changed still belongs to the list. */
function holds(breeder: Breeder, question: Pick<BreederQuestion, 'type' | 'filter'>): boolean {
  const flags = statusFlags(question);
  if (flags.all) return true;
  const statuses = inactive.filter((flag) => (flag === 'sold' ? breeder.sold_at : breeder[flag]));
  return inactive.some((flag) => flags[flag]) ? statuses.some((flag) => flags[flag]) : !statuses.length;
}

/** How the list of breeders is asked for, kept and labelled. */
export const listRules = {
  statusFlags,
  query,
  cacheKey,
  tags,
  clearTag,
  isUnfiltered,
  drawn,
  holds,
};
