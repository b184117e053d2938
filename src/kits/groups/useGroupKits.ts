import type { Kit } from '#/api/kits/Kit';
import type { Id } from '#/api/records';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';

/** The kits of a litter or a cage, as the forms that weigh, sell or butcher them take them. */
export function useGroupKits(source: RecordSource<Id, Kit[]>, id: Id) {
  const { record, isLoading, hasFailed, reload, change } = useCachedRecord(source, id);
  return {
    group: {
      groupId: id,
      kits: record ?? [],
      askKits: () => source.ask(id),
      showKits: (kits: Kit[]) => change(() => kits),
      isLoading,
      onRetry: hasFailed && !record ? reload : undefined,
    },
    change,
  };
}
