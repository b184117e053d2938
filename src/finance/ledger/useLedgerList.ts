import { useState } from 'react';

import { LedgerFilter, LedgerSorting } from '#/core/enums/listChoices';
import { EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { usePagedList } from '#/core/hooks/usePagedList';
import { sameJson } from '#/core/sameJson';
import { allCategories } from '#/finance/categories/allCategories';
import { type LedgerQuestion, ledgerSource, type LedgerSubject } from './ledgerSource';

type View = Omit<LedgerQuestion, 'subject' | 'range'> & { from: string; to: string };

const firstView: View = {
  category: allCategories,
  search: '',
  type: LedgerFilter.Enum.All,
  sorting: LedgerSorting.Enum.DateDescending,
  from: '',
  to: '',
};

/** The entries of the whole rabbitry, or of a breeder or litter, and everything that changes which of them are shown. */
export function useLedgerList(subject: LedgerSubject | null) {
  const [view, setView] = useState(firstView);
  /** The `key` of the search box: the next number remounts it, which empties it. */
  const [searchNumber, setSearchNumber] = useState(0);
  const { from, to, ...asked } = view;
  const range = from && to ? ([from, to] as const) : null;
  const list = usePagedList(ledgerSource, { subject, ...asked, range });

  useAppEvent(EventSubscription.LedgersEvents, ({ type }) => {
    const next = { ...firstView, type };
    setSearchNumber((number) => number + 1);
    // `usePagedList` reloads by itself when the question changes.
    if (sameJson(view, next)) list.reload();
    else setView(next);
  });

  return {
    ...view,
    list,
    refresh: list.reload,
    searchNumber,
    hasRange: range !== null,
    /** Nothing narrows the list: without rows, nothing has been entered yet. */
    isWhole: !subject && !view.category.id && !view.search && view.type === firstView.type && !from && !to,
    show: (change: Partial<View>) => setView((before) => ({ ...before, ...change })),
  };
}
