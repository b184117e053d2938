import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { BreederService } from '#/api/breeders/BreederService';
import {
  getBreederListMain,
  getBreederSorting,
  setBreederListMain,
  setBreederSorting,
} from '#/api/LocalCache';
import type { Paged } from '#/api/records';
import { emptyFilter } from '#/breeders/filters/emptyFilter';
import { BreederSorting } from '#/core/enums/listChoices';
import type { BreederAction } from '#/breeders/status/BreederAction';
import { changedBy } from '#/breeders/status/changedBy';
import type { StatusTarget } from '#/breeders/status/statusTexts';
import { ActionType } from '#/core/enums/recordActions';
import { AppEventBus, EventSubscription } from '#/core/events';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { usePagedList } from '#/core/hooks/usePagedList';
import { sameJson } from '#/core/sameJson';
import type { BreederFilter } from '#/ui/tables/BreederFilter';
import { breederTabs, isTab, type BreederQuestion } from './BreederQuestion';
import { listRules, pageSize, type BreederTag } from './listRules';

type Page = { breeders?: Paged<Breeder>; message?: string };

const source: PagedSource<Breeder, BreederQuestion | null, Page> = {
  pageSize,
  endThreshold: 1,
  showsCopy: false,
  async ask(question, page) {
    // The sort order is still being read from the device. This request never ends: the next question replaces it.
    if (!question) return new Promise(() => {});
    const answer = await BreederService.getBreeders(listRules.query(question, page));
    if (answer.ok && !answer.data?.breeders && !answer.data?.message) throw new Error('No breeders came');
    return answer;
  },
  pageOf: (data) => data.breeders,
  copyOf(question) {
    if (!question || question.search) return null;
    const key = listRules.cacheKey(question);
    return { read: () => getBreederListMain(key), write: (rows) => setBreederListMain(rows, key) };
  },
};

/** What the list shows after the profile of one of its breeders has done something. */
const typeAfter: Partial<Record<ActionType, string>> = {
  [ActionType.Archive]: 'Archived',
  [ActionType.Unarchive]: 'Archived',
  [ActionType.Cull]: 'Culled',
  [ActionType.Uncull]: 'Culled',
  [ActionType.Sold]: 'Sold',
  [ActionType.UnSold]: 'Sold',
  [ActionType.Butcher]: 'Butchered',
  [ActionType.UndoButcher]: 'Butchered',
  [ActionType.All]: 'All',
  [ActionType.Inactive]: 'Inactive',
};

type View = Omit<BreederQuestion, 'sorting'>;

/**
 * The list of the Breeders tab and everything that changes what it shows. Other screens hold on to the functions, so
 * these always work on what the list shows by then.
 */
export function useBreederList() {
  const [first] = useState<View>(() => ({
    type: 'Active',
    tab: 'Active',
    filter: emptyFilter(),
    search: '',
  }));
  const latest = useRef(first);
  const [view, setView] = useState(first);
  const drawn = useRef(view);
  useLayoutEffect(() => {
    drawn.current = view;
  });
  const [sorting, setSorting] = useState<BreederSorting | null>(null);
  const typed = useRef('');
  const list = usePagedList(source, sorting === null ? null : { ...view, sorting });

  useEffect(() => {
    // Another version of the app may have stored an order that this one hasn't got.
    const adopt = (stored: string | null) => {
      const known = BreederSorting.Types.find((label) => label === stored);
      setSorting((chosen) => chosen ?? known ?? BreederSorting.Enum.Name);
    };
    getBreederSorting().then(adopt, () => adopt(null));
  }, []);

  /** Asks for what has changed, or once more for what is shown. */
  function show(change: Partial<View>) {
    const next = { ...latest.current, search: typed.current, ...change };
    latest.current = next;
    setView(next);
    // `usePagedList` asks by itself when the question changes. Two changes in one render may lead back to the same
    // question, and then it wouldn't.
    if (sameJson(next, drawn.current)) list.reload();
  }

  function handleSubscriptionEvents(event: string | { type: string }) {
    const word = typeof event === 'string' ? event : event.type;
    const [, id, name] = /Category_([^_]*)_(.*)/.exec(word) ?? [];
    if (id === undefined || name === undefined) {
      return show({ type: word, tab: isTab(word) ? word : latest.current.tab });
    }
    const filter = { ...latest.current.filter, category: { id, name, isSelected: true } };
    show({ type: 'Category', filter });
  }

  function onSaveBreeder() {
    handleSubscriptionEvents('Active');
    AppEventBus.publish(EventSubscription.RefreshDashboard);
  }

  function reloadBreeders(action?: ActionType) {
    if (action === ActionType.Delete) onSaveBreeder();
    else handleSubscriptionEvents((action && typeAfter[action]) ?? 'Active');
  }

  const filterBreeders = (filter: BreederFilter) => show({ filter, type: 'All', tab: 'All' });

  useAppEvent(EventSubscription.BreederEvents, handleSubscriptionEvents);
  useAppEvent(EventSubscription.LoadBreeders, onSaveBreeder);

  const question = { ...view, sorting: sorting ?? BreederSorting.Enum.Name };
  return {
    list,
    question,
    /** Nobody has chosen what the list shows yet. */
    isFirst: view === first,
    pageTitle: isTab(view.type) && view.type !== 'All' ? `Breeders - ${view.type}` : 'Breeders',
    tabs: breederTabs.map((title) => ({ title, isSelected: title === view.type })),
    tags: listRules.tags(view.filter),
    /** The list is empty because there are no breeders yet. */
    isNewRabbitry: listRules.isUnfiltered(question),

    handleSubscriptionEvents,
    onSaveBreeder,
    reloadBreeders,
    filterBreeders,
    removeTag: (key: BreederTag['key']) => filterBreeders(listRules.clearTag(latest.current.filter, key)),
    reloadCurrentTab() {
      AppEventBus.publish(EventSubscription.RefreshDashboard);
      handleSubscriptionEvents(latest.current.type);
    },
    /** What follows a status change made here. */
    afterAction(action: BreederAction, target: StatusTarget) {
      AppEventBus.publish(EventSubscription.RefreshDashboard);
      for (const breeder of [target].flat()) {
        const change = changedBy(action);
        if (change && listRules.holds({ ...breeder, ...change }, latest.current))
          list.change(breeder.id, change);
        else list.takeOut(breeder.id);
      }
      list.reload();
    },
    sortBy(label: BreederSorting) {
      void setBreederSorting(label);
      setSorting(label);
    },

    onChangeSearchText(text: string) {
      typed.current = text;
    },
    onSearch(text: string) {
      typed.current = text;
      if (text) show({ type: 'All', tab: 'All' });
    },
    onCancelSearch() {
      typed.current = '';
      if (latest.current.search) show({});
    },
  };
}
