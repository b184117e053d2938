import type { Farm } from '#/api/farms/Farm';
import { farmPages } from '#/api/farms/farmPages';
import { getActiveFarm } from '#/api/LocalCache';
import type { Paged } from '#/api/records';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import { usePagedList } from '#/core/hooks/usePagedList';

type FarmPage = { farms?: Paged<Farm>; activeId?: number };

const farmSource: PagedSource<Farm, undefined, FarmPage> = {
  ...farmPages,
  async ask(...question) {
    const answer = await farmPages.ask(...question);
    const active = await getActiveFarm();
    return { ...answer, data: answer.data && { ...answer.data, activeId: active?.id } };
  },
};

/** The farms of the account, and which of them the app shows. */
export function useFarms() {
  const list = usePagedList(farmSource);
  // Until the device has been told, the first farm is the active one, as at the start of the app.
  return { list, activeId: list.data?.activeId ?? list.rows[0]?.id };
}
