import type { Farm } from '#/api/farms/Farm';
import { FarmService } from '#/api/farms/FarmService';
import { getActiveFarm } from '#/api/LocalCache';
import type { Paged } from '#/api/records';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import { usePagedList } from '#/core/hooks/usePagedList';

type FarmPage = { farms?: Paged<Farm>; activeId?: number };

const pageSize = 10;

const farmSource: PagedSource<Farm, undefined, FarmPage> = {
  pageSize,
  async ask(_, page) {
    const answer = await FarmService.getFarms({
      page,
      perPage: pageSize,
      order: 'name|asc',
      searchQuery: '',
    });
    const active = await getActiveFarm();
    return { ...answer, data: answer.data && { ...answer.data, activeId: active?.id } };
  },
  pageOf: ({ farms }) => farms,
};

/** The farms of the account, and which of them the app shows. */
export function useFarms() {
  const list = usePagedList(farmSource);
  // Until the device has been told, the first farm is the active one, as at the start of the app.
  return { list, activeId: list.data?.activeId ?? list.rows[0]?.id };
}
