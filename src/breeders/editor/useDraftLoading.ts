import { useEffect, useEffectEvent, useState } from 'react';

import type { Breeder, BreederList } from '#/api/breeders/Breeder';
import { BreederService } from '#/api/breeders/BreederService';
import { isWholeBreeder } from '#/api/breeders/isWholeBreeder';
import { getBreedersList, setBreedersList } from '#/api/LocalCache';
import { useBreederCategories } from '#/breeders/categories/useBreederCategories';
import { emptyFilter } from '#/breeders/filters/emptyFilter';
import { listRules } from '#/breeders/list/listRules';
import { serverChanges } from '#/core/requests/serverChanges';
import { loadBreeder } from '#/state/breeders/loadBreeder';
import { useAppDispatch } from '#/state/store';
import { draftOf, type BreederDraft } from './BreederDraft';
import { nextTattoo } from './nextTattoo';

/** Rabbits without a sex are in no list of bucks and does, and a newcomer's first ones have none. */
function askHighestIds() {
  const herd = { type: 'Active', tab: 'Active', filter: emptyFilter(), search: '', sorting: 'Name' } as const;
  return BreederService.getBreeders({ ...listRules.query(herd, 1), order: 'tattoo|desc' });
}

export type EditorMode = 'new' | 'edit' | 'several';

/** Brings what the device and the server know into a draft: the stored breeder, or the defaults of a new one. */
export function useDraftLoading(
  mode: EditorMode,
  breeder: Breeder | undefined,
  fill: (members: BreederDraft) => void,
) {
  const dispatch = useAppDispatch();
  const { categories, categoryOf, isLoading } = useBreederCategories();
  const [isNumbering, setNumbering] = useState(mode === 'new');
  const [isBrief, setBrief] = useState(Boolean(breeder && !isWholeBreeder(breeder)));
  const [hasFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(1);

  const chooseFirstCategory = useEffectEvent(() => {
    const [first] = categories ?? [];
    if (mode === 'new' && first) fill({ category_id: first.id, category_name: first.name });
  });
  useEffect(() => chooseFirstCategory(), [categories]);

  function offerTattoo(list: BreederList | null, others: readonly Breeder[] = []) {
    if (!list?.bucks || !list.does) return;
    fill({ tattoo: nextTattoo([...list.bucks, ...list.does, ...others]) });
    setNumbering(false);
  }

  const load = useEffectEvent(async () => {
    if (breeder) {
      const { data } = await dispatch(loadBreeder(breeder.id, { blank: false }));
      if (!data?.id) return setFailed(true);
      fill(draftOf(data));
      setBrief(false);
    } else if (mode === 'new') {
      offerTattoo(await getBreedersList());
      const changes = serverChanges();
      const [{ data }, highest] = await Promise.all([BreederService.getBreederList(), askHighestIds()]);
      // A list that is older than a save lacks the new rabbit, whose ID would be offered again.
      if (data?.bucks && changes === serverChanges()) void setBreedersList(data);
      offerTattoo(data, highest.data?.breeders?.data);
    }
  });
  useEffect(() => {
    const end = () => setNumbering(false);
    // The client tells of a failure. The form works with what the device knows, unless that is too little.
    load().then(end, () => {
      end();
      setFailed(true);
    });
  }, [attempt]);

  return {
    categories,
    categoryOf,
    isLoading: mode === 'edit' ? isBrief && !hasFailed : isLoading || isNumbering,
    /** Without the whole record there is nothing that could be edited. */
    lacksBreeder: isBrief && hasFailed,
    retry() {
      setFailed(false);
      setAttempt((last) => last + 1);
    },
  };
}
