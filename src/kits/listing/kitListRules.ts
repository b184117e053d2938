import type { Flag } from '#/api/records';
import type { KitsSorting } from '#/core/enums/listChoices';
import type { Query } from '#/core/requests/queryStringBuilder';
import { kitTabs, type KitFilter, type KitQuestion, type KitStatus, type KitTab } from './KitQuestion';

export const pageSize = 10;

const flags = ['all', 'to_cull', 'culled', 'sold', 'died', 'archived', 'butchered'] as const;
type StatusFlag = (typeof flags)[number];

/** Without a flag the server lists the kits that live in their litters. */
const flagsOf: Record<KitStatus, readonly StatusFlag[]> = {
  All: ['all'],
  Active: [],
  Inactive: ['archived', 'butchered'],
  'To Cull': ['to_cull'],
  Butchered: ['butchered'],
  Sold: ['sold'],
  Culled: ['culled'],
  Archived: ['archived'],
  Died: ['died'],
};

const orders: Record<KitsSorting, string> = {
  ID: 'given_id|asc',
  'Born (asc)': 'born|asc',
  'Born (desc)': 'born|desc',
};

function query({ tab, filter, search, sorting }: KitQuestion, page: number): Query {
  const asked = flagsOf[filter.status ?? tab];
  const statuses = flags.map((flag): [StatusFlag, Flag] => [flag, asked.includes(flag) ? 1 : 0]);
  return {
    page,
    perPage: pageSize,
    order: orders[sorting],
    ...Object.fromEntries(statuses),
    sex: filter.sex ?? '',
    'filters[litter_id]': filter.litterId,
    'filters[buck]': filter.buck?.id ?? '',
    'filters[doe]': filter.doe?.id ?? '',
    searchQuery: search,
  };
}

const sexes = { doe: 'Doe', buck: 'Bucks' };

/** What the filter narrows the list by, each as a tag that can be removed. */
function tags({ litterId, buck, doe, sex, status }: KitFilter) {
  const rows: [key: keyof KitFilter, title: string | undefined | false][] = [
    ['litterId', litterId && `Id: ${litterId}`],
    ['buck', buck && `Buck: ${buck.name}`],
    ['doe', doe && `Doe: ${doe.name}`],
    ['sex', sex && `Sex: ${sexes[sex]}`],
    ['status', status !== 'All' && status],
  ];
  return rows.flatMap(([key, title]) => (title ? { key, title } : []));
}

/** The tab that shows the same kits as a status of the filter, if there is one. */
const tabOf = (status?: KitStatus): KitTab | undefined => kitTabs.find((tab) => tab === status);

/** How the list of kits is asked for and labelled. */
export const kitListRules = { query, tags, tabOf };
