import { setFarmCount } from '#/api/LocalCache';
import type { Paged } from '#/api/records';
import type { Farm } from './Farm';
import { FarmService } from './FarmService';

const pageSize = 10;

/** The farms of the account, by name. */
export const farmPages = {
  pageSize,
  async ask(_: undefined, page: number) {
    const answer = await FarmService.getFarms({
      page,
      perPage: pageSize,
      order: 'name|asc',
      searchQuery: '',
    });
    const rows = answer.data?.farms?.data;
    // The next start waits for its farm only where there are several.
    if (answer.ok && rows && page === 1) void setFarmCount(rows.length);
    return answer;
  },
  pageOf: ({ farms }: { farms?: Paged<Farm> }) => farms,
};
