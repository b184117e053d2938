import type { Id, Outcome, Paged } from '#/api/records';
import { del, get, path, post, put } from '#/core/requests/endpoints';
import { trustFarm } from '#/core/requests/ownFarm';
import type { Query } from '#/core/requests/queryStringBuilder';
import type { Farm } from './Farm';

type FarmBody = { location: string; name: string; notes: string };

export const FarmService = {
  getFarms: (query: Query) => get<{ farms?: Paged<Farm> }>('admin/farms', query),
  addFarms: (farm: FarmBody) => post('admin/farms', farm),
  editFarms: (farm: FarmBody & { id: Id }) => put(path`admin/farms/${farm.id}`, farm),
  deleteFarm: (id: Id) => del<Outcome>(path`admin/farms/${id}`),
  /** Makes the farm the active one, although it is a GET. */
  async FarmChangeHandle(id: Id) {
    const answer = await get(path`admin/farms/list?active_farm_id=${id}`);
    trustFarm();
    return answer;
  },
};
