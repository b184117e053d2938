import type { Farm } from '#/api/farms/Farm';
import { FarmService } from '#/api/farms/FarmService';
import { getActiveFarm } from '#/api/LocalCache';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import type { Answer } from '#/core/requests/Answer';

type Farms = { farms: readonly Farm[]; activeId?: number };

const query = { page: 1, perPage: 10, order: 'name|asc', searchQuery: '' };

const source: RecordSource<undefined, Farms> = {
  async ask(): Promise<Answer<Farms>> {
    const { data, ...answer } = await FarmService.getFarms(query);
    const farms = data?.farms?.data;
    if (!farms) return { ...answer, data: null };
    // Until the device has been told, the first farm is the active one, as at the start of the app.
    const active = (await getActiveFarm()) ?? farms[0];
    return { ...answer, data: { farms, activeId: active?.id } };
  },
  recordOf: (farms) => farms,
};

const none: readonly Farm[] = [];

/** The farms of the account, and which of them the app shows. */
export function useFarms() {
  const { record, isLoading, hasFailed, reload } = useCachedRecord(source);
  return {
    farms: record?.farms ?? none,
    activeId: record?.activeId,
    isLoading,
    hasFailed: hasFailed && !record,
    reload,
  };
}
