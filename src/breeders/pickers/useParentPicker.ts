import { useMemo } from 'react';

import type { Breeder, BreederList } from '#/api/breeders/Breeder';
import { breederChoices, type BreederChoice } from '#/api/breeders/breederChoices';
import { breederListSource } from '#/api/breeders/breederListSource';
import { BreederService } from '#/api/breeders/BreederService';
import type { Id } from '#/api/records';
import { quickBody } from '#/breeders/editor/breederBodies';
import { mixpanelEvent } from '#/core/analytics';
import { MixPanelType } from '#/core/enums/usageEvents';
import { useCachedList, type ListSource } from '#/core/hooks/useCachedList';
import { useSave } from '#/core/hooks/useSave';

type Options = {
  parentType: 'Father' | 'Mother';
  /** Neither the parent chosen before nor the edited breeder is offered. */
  selectedParentId?: Id;
  breederId?: Id;
  /** A parent was chosen, or has just been added. */
  onChoose: (parent: Breeder) => void;
};

/** The bucks or does that can be a parent, and the quick way to add one. */
export function useParentPicker({ parentType, selectedParentId, breederId, onChoose }: Options) {
  const sex = parentType === 'Mother' ? 'doe' : 'buck';
  const source = useMemo(
    (): ListSource<undefined, BreederChoice, BreederList> => ({
      ...breederListSource,
      toRows: (list) =>
        breederChoices(list, {
          sex,
          without: ['archived', 'butchered', 'died', 'sold_at'],
          withoutIds: [selectedParentId, breederId],
          order: 'name',
        }),
    }),
    [sex, selectedParentId, breederId],
  );
  const list = useCachedList(source);

  const { save, isSaving } = useSave({
    check: ({ name, tattoo }: { name: string; tattoo: string }) => Boolean(name && tattoo),
    request: (entries) => BreederService.createBreeder(quickBody({ ...entries, sex })),
    isAccepted: (data) => Boolean(data?.breeder),
    after(data) {
      if (!data?.breeder) return;
      mixpanelEvent(MixPanelType.CreateBreeder, { 'Breeder ID': data.breeder.id });
      onChoose(data.breeder);
    },
  });

  return {
    list,
    /** An edited breeder takes its parents from the list. */
    canAdd: !breederId,
    add: save,
    isAdding: isSaving,
  };
}
