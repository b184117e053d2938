import { useEffect, useRef, useState } from 'react';

import type { Litter } from '#/api/litters/Litter';
import { getLitterSorting, setLitterSorting } from '#/api/LocalCache';
import { LitterSorting } from '#/core/enums/listChoices';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { usePagedList } from '#/core/hooks/usePagedList';
import { sameJson } from '#/core/sameJson';
import { litterFilter, type LitterFilterKey } from '#/litters/filters/litterFilter';
import type { LitterFilterOptions } from '#/litters/filters/LitterFilterOptions';
import type { LitterAction } from '#/litters/status/useLitterStatus';
import { type LitterQuestion, litterSource, type LitterTab, litterTabs } from './litterSource';

type View = Omit<LitterQuestion, 'sorting'>;

const tabOf = (type: string): LitterTab => litterTabs.find((tab) => tab === type) ?? 'Active';

/** The litters of the Litters tab, and everything that changes which of them it shows. */
export function useLitterList() {
  const [view, setView] = useState<View>({ status: 'Active', search: '', filter: litterFilter.empty() });
  const [sorting, setSorting] = useState<LitterSorting | null>(null);
  /** The `key` of the search box: the next number remounts it, which empties it. */
  const [searchNumber, setSearchNumber] = useState(0);
  const list = usePagedList(litterSource, sorting === null ? null : { ...view, sorting });
  const { reload } = list;

  useEffect(() => {
    // Another version of the app may have stored an order that this one hasn't got.
    const adopt = (stored: string | null) => {
      const known = LitterSorting.Types.find((label) => label === stored);
      setSorting((chosen) => chosen ?? known ?? LitterSorting.Enum.AgeAscending);
    };
    getLitterSorting().then(adopt, () => adopt(null));
  }, []);

  const show = (change: Partial<View>) => setView((before) => ({ ...before, ...change }));

  // A changed view is asked for by itself. An equal one means "ask again". A form reports its save twice, by a callback
  // and by an event: here both become one request.
  const shown = useRef(view);
  useEffect(() => {
    if (shown.current !== view && sameJson(shown.current, view)) reload();
    shown.current = view;
  }, [view, reload]);

  const refresh = () => show({});

  /** Shows the litters of a status, whatever was searched or filtered before. */
  function reset(status: string) {
    show({ status: tabOf(status), search: '', filter: litterFilter.empty() });
    setSearchNumber((number) => number + 1);
  }

  function filterLitters(filter: LitterFilterOptions) {
    show(litterFilter.isEmpty(filter) ? { filter } : { filter, status: 'All' });
  }

  useAppEvent(EventSubscription.LitterEvents, ({ type }) => reset(type));
  useAppEvent(EventSubscription.RefreshLitters, refresh);

  const isAtRest = view.status === 'Active' && !view.search && litterFilter.isEmpty(view.filter);
  return {
    list,
    ...view,
    sorting: sorting ?? LitterSorting.Enum.AgeAscending,
    searchNumber,
    /** Kept while the user is among the kits or cages, though the search box goes. */
    searched: view.search,
    tags: litterFilter.tags(view.filter),
    /** The list is empty because there are no litters yet. */
    isNewRabbitry: isAtRest,

    refresh,
    reset,
    showStatus: (status: LitterTab) => show({ status }),
    filterLitters,
    removeTag: (key: LitterFilterKey) => filterLitters(litterFilter.without(view.filter, key)),
    sortBy(label: LitterSorting) {
      void setLitterSorting(label);
      setSorting(label);
    },
    search: (text: string) => void (text.trim() && show({ search: text, status: 'All' })),
    cancelSearch: () => void (view.search && show({ search: '' })),

    /** What follows a change of status made here. */
    afterAction(action: LitterAction, { id }: Litter) {
      if (action === 'Undo Butcher') return reset('Active');
      if (action === 'Delete') AppEventBus.publish(EventSubscription.RefreshDashboard);
      if (action === 'Delete' || view.status !== 'All') list.takeOut(id);
      list.reload();
    },
  };
}
