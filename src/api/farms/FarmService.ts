import type { Id, Outcome, Paged } from '#/api/records';
import { del, get, getHtml, path, post, put } from '#/core/requests/endpoints';
import type { Answer } from '#/core/requests/Answer';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { Farm } from './Farm';

type FarmBody = { location: string; name: string; notes: string };

export const FarmService = {
  getFarms: (query: Query) => get<{ farms?: Paged<Farm> }>('admin/farms', query),
  addFarms: (farm: FarmBody) => post('admin/farms', farm),
  editFarms: (farm: FarmBody & { id: Id }) => put(path`admin/farms/${farm.id}`, farm),
  deleteFarm: (id: Id) => del<Outcome>(path`admin/farms/${id}`),
  /** Makes the farm the active one, although it is a GET. */
  async FarmChangeHandle(id: Id): Promise<Answer<unknown>> {
    const answer = await getHtml(path`admin/farms/list?active_farm_id=${id}`);
    const { status, data } = answer;
    const isPage = typeof data === 'string' && data !== '';
    // A 403 may come as a page or without a body. With `data` it counts as a refusal, and not as a server that is down.
    if (status === 403 && (isPage || !data)) return { ...answer, data: {} };
    // A hotel's sign-in page has switched nothing.
    if (isPage) return { ...answer, ok: false, data: null };
    return answer;
  },
};
