import { useRef, useState } from 'react';

import type { Kit } from '#/api/kits/Kit';
import { LitterService } from '#/api/litters/LitterService';
import type { Paged } from '#/api/records';
import { KitsSorting } from '#/core/enums/listChoices';
import { EventSubscription } from '#/core/events';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { usePagedList } from '#/core/hooks/usePagedList';
import { alertRefusal } from '#/core/requests/refusal';
import { kitListRules, pageSize } from './kitListRules';
import { emptyFilter, type KitFilter, type KitQuestion, type KitTab } from './KitQuestion';

const source: PagedSource<Kit, KitQuestion, { kits?: Paged<Kit> }> = {
  pageSize,
  endThreshold: 0.9,
  ask: (question, page) => LitterService.getAllKitList(kitListRules.query(question, page)),
  pageOf: ({ kits }) => kits,
  onRefused: alertRefusal,
};

/** The kits of the rabbitry, and everything that changes which of them are shown. */
export function useKitList(start: KitFilter = emptyFilter) {
  const [question, setQuestion] = useState<KitQuestion>(() => ({
    tab: kitListRules.tabOf(start.status) ?? 'Active',
    filter: start,
    search: '',
    sorting: KitsSorting.Enum.ID,
  }));
  const typed = useRef('');
  const list = usePagedList(source, question);
  useAppEvent(EventSubscription.RefreshKits, list.reload);

  /** What stands in the search box counts, even if it was typed without being sent. */
  const show = (change: Partial<KitQuestion>) =>
    setQuestion((now) => ({ ...now, search: typed.current, ...change }));

  /** A status that has no tab of its own leaves the user on theirs. */
  const filterBy = (filter: KitFilter) =>
    show({ filter, tab: kitListRules.tabOf(filter.status) ?? question.tab });

  /** The tab's own status replaces one that was chosen in the filter. */
  const showTab = (tab: KitTab) => show({ tab, filter: { ...question.filter, status: undefined } });

  return {
    list,
    reload: list.reload,
    question,
    tags: kitListRules.tags(question.filter),
    showTab,
    filterBy,
    resetFilter: () => show({ filter: emptyFilter, sorting: KitsSorting.Enum.ID }),
    removeTag: (key: keyof KitFilter) => filterBy({ ...question.filter, [key]: emptyFilter[key] }),
    sortBy: (sorting: KitsSorting) => show({ sorting }),
    search: {
      onChangeText: (text: string) => void (typed.current = text),
      onSearch(text: string) {
        typed.current = text;
        if (text.trim()) showTab('All');
      },
      onCancel() {
        typed.current = '';
        show({});
      },
    },
  };
}
