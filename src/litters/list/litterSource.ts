import type { Litter } from '#/api/litters/Litter';
import { LitterService } from '#/api/litters/LitterService';
import { getLittersMain, setLittersMain } from '#/api/LocalCache';
import type { Paged } from '#/api/records';
import type { LitterSorting } from '#/core/enums/listChoices';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import type { Query } from '#/core/requests/queryStringBuilder';
import { alertRefusal } from '#/core/requests/refusal';
import { litterFilter } from '#/litters/filters/litterFilter';
import type { LitterFilterOptions } from '#/litters/filters/LitterFilterOptions';
import { litterOrder } from '#/litters/filters/litterOrder';

export const litterTabs = ['Active', 'Inactive', 'All'] as const;
export type LitterTab = (typeof litterTabs)[number];

/** All that the rows of the Litters tab depend on. */
export type LitterQuestion = {
  status: LitterTab;
  search: string;
  filter: LitterFilterOptions;
  sorting: LitterSorting;
};

/** Without these flags the server lists the active litters. */
const statuses: Record<LitterTab, Query> = {
  Active: {},
  Inactive: { all: 0, inactive: 1, archived: 1, butchered: 1 },
  All: { all: 1, inactive: 0, archived: 0, butchered: 0 },
};

const pageSize = 12;

const litterQuery = ({ status, search, filter, sorting }: LitterQuestion, page: number): Query => ({
  page,
  perPage: pageSize,
  searchQuery: search,
  ...litterFilter.query(filter),
  order: litterOrder[sorting],
  ...statuses[status],
});

type Page = { litters?: Paged<Litter> };

/** Where the Litters tab gets its rows. It asks nothing before the stored order is known. */
export const litterSource: PagedSource<Litter, LitterQuestion | null, Page> = {
  pageSize,
  async ask(question, page) {
    if (!question) return new Promise(() => {});
    return LitterService.getLitters(litterQuery(question, page));
  },
  pageOf: ({ litters }) => litters,
  onRefused: (answer) => alertRefusal(answer),
  copyOf(question) {
    // Only whole lists are kept: the next start would show a search result as all litters.
    if (!question || question.search || !litterFilter.isEmpty(question.filter)) return null;
    const key = question.status + litterOrder[question.sorting];
    return {
      read: async () => (await getLittersMain(key))?.litters ?? null,
      write: (litters) => setLittersMain({ litters }, key),
    };
  },
};
