import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useMemo } from 'react';

import { withRequestOptions } from '#/core/requests/send';
import type { RecordSource } from './RecordLoader';
import { useCachedRecord } from './useCachedRecord';
import { useOnScreenFocus } from './useOnScreenFocus';

type Id = number | string;

/**
 * The record of a profile. The list row that opened the profile is shown at once, since it may be newer than the copy.
 * A row without all members (see `isWhole`) only gives the name until the record is loaded. The screen closes if
 * somebody else has deleted the record.
 */
export function useOpenedRecord<Record extends { id: Id }>(
  source: RecordSource<Id, Record>,
  id: Id,
  row: Record | null | undefined,
  isWhole: (row: Record) => boolean,
) {
  const opened = row && String(row.id) === String(id) ? row : null;
  const listed = opened && isWhole(opened) ? opened : null;
  const isOnlyIdKnown = !opened;
  const known = useMemo(() => {
    if (isOnlyIdKnown)
      return { ...source, ask: (key: Id) => withRequestOptions({ isOnlyIdKnown }, () => source.ask(key)) };
    const read = async (key: Id) => ({
      ...(await source.read?.(key).catch(() => null)),
      ...(listed as Record),
    });
    return listed ? { ...source, read } : source;
  }, [source, listed, isOnlyIdKnown]);
  const loaded = useCachedRecord(known, id);
  const navigation = useContext(NavigationContext);
  const leave = () => navigation?.isFocused() && navigation.goBack();
  const onGone = useEffectEvent(leave);
  useEffect(() => {
    if (loaded.isGone) onGone();
  }, [loaded.isGone]);
  useOnScreenFocus(loaded.isGone ? leave : loaded.reloadIfStale);
  const record = loaded.record ?? listed;
  return { ...loaded, record, named: record ?? opened, isLoading: loaded.isLoading && !listed };
}
