import { useEffect, useState } from 'react';

import type { ChainPreview } from '#/api/breeding/ChainPreview';
import { getBreedChain, getLitterChain, setBreedChain, setLitterChain } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { askForForm } from '#/core/requests/askForForm';
import { readSettings } from '#/core/settings/currentSettings';

const sources: Record<'breed' | 'litter', RecordSource<undefined, ChainPreview[]>> = {
  breed: {
    read: getBreedChain,
    ask: () => askForForm(() => ScheduleService.getBreedChain()),
    write: setBreedChain,
  },
  litter: {
    read: getLitterChain,
    ask: () => askForForm(ScheduleService.getLitterChain),
    write: setLitterChain,
  },
};

const defaults = { breed: 'active_breed_chains_id', litter: 'active_litter_chain_id' } as const;

const none: ChainPreview[] = [];

/** The templates from which a breeding or a new litter can get its tasks, and the one that the user has preset. */
export function useChains(kind: 'breed' | 'litter') {
  const { record, isLoading, hasFailed, reload } = useCachedRecord(sources[kind]);
  const [presetId, setPresetId] = useState<Id | null>();
  useEffect(() => {
    void readSettings().then((settings) => setPresetId(settings?.user?.[defaults[kind]]));
  }, [kind]);
  return {
    chains: record ?? none,
    presetId,
    isLoading,
    /** Set when they couldn't be loaded. */
    retry: hasFailed && !record ? reload : undefined,
  };
}

const withId = (chains: readonly ChainPreview[], id: Id | null | undefined) =>
  chains.find(({ breed_chain }) => String(breed_chain.id) === String(id));

/**
 * The chain of a record, which this device may not know yet: another one never takes its place. Without a chain it is
 * the preset one, else the first.
 */
export const chainOf = (
  chains: readonly ChainPreview[],
  { own, presetId }: { own?: Id | null; presetId: Id | null | undefined },
) => (own ? withId(chains, own) : (withId(chains, presetId) ?? chains[0]));
