import { useState } from 'react';

import type { Id } from '#/api/records';
import { SettingsService } from '#/api/settings/SettingsService';
import { AppAlert } from '#/core/alerts';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useSave } from '#/core/hooks/useSave';
import { refusalText } from '#/core/requests/refusalText';
import type { BreedChain } from '#/core/settings/BreedChain';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';

export type ChainChangesProps = {
  breedChains: BreedChain[];
  selectedBreedChain?: BreedChain | null;
  isLitter?: boolean;
  isTreatment?: boolean;
  /** Gets a new chain, which the owner adds to `breedChains`. */
  afterSave: (chain: BreedChain) => void;
  /** Gets the chosen chain: when the user saves, and when the one chosen before was deleted. */
  onSelect: (chain: BreedChain) => void;
};

/** A name that is being typed, for a chain or for a new one. */
type Draft = { chain?: BreedChain; name?: string };

const reloadSettings = () => AppEventBus.publish(EventSubscription.SettingsEvent, { isRefresh: true });

/** The chains of a sheet as the server has them now, and what the user may do with them. */
export function useChainChanges(props: ChainChangesProps) {
  const { breedChains, selectedBreedChain, isLitter, isTreatment, afterSave, onSelect } = props;
  /** What was changed since the owner loaded `breedChains`: the new name of a chain, or null for a deleted one. */
  const [names, setNames] = useState<Record<Id, string | null>>({});
  const chains = breedChains
    .filter(({ id }) => names[id] !== null)
    .map((chain) => ({ ...chain, name: names[chain.id] ?? chain.name }));
  const [chosenId, setChosenId] = useState(selectedBreedChain?.id);
  const chosen = chains.find(({ id }) => id === chosenId);
  const [draft, setDraft] = useState<Draft | null>(null);
  const close = () => setDraft(null);

  const adding = useSave<string, { chain?: BreedChain }>({
    request: (name) =>
      SettingsService.addChain({
        name,
        ...(isLitter ? { type: 'litter' } : isTreatment && { type: 'treatment' }),
      }),
    isAccepted: (answer) => answer?.chain !== undefined,
    onRefused: (answer) => AppAlert.show('Error', refusalText(answer) ?? 'Failed to add new Chain'),
    after(answer) {
      close();
      if (!answer?.chain) return;
      setChosenId(answer.chain.id);
      afterSave(answer.chain);
      reloadSettings();
    },
  });

  const renaming = useSave<{ id: Id; name: string }>({
    request: ({ id, name }) => SettingsService.updateChain(id, name),
    after(_, { id, name }) {
      setNames((before) => ({ ...before, [id]: name }));
      close();
      reloadSettings();
    },
  });

  const deletion = useConfirmedAction<BreedChain>({
    run: ({ id }) => SettingsService.deleteChian(id),
    onDone({ id }) {
      setNames((before) => ({ ...before, [id]: null }));
      const first = chains.find((chain) => chain.id !== id);
      if (id === chosenId && first) {
        setChosenId(first.id);
        onSelect(first);
      }
      reloadSettings();
    },
  });

  return {
    chains,
    chosen,
    choose: ({ id }: BreedChain) => setChosenId(id),
    naming: {
      draft,
      isSaving: adding.isSaving || renaming.isSaving,
      open: (chain?: BreedChain) => setDraft({ chain, name: chain?.name }),
      change: (name: string) => setDraft((before) => before && { ...before, name }),
      close,
      save() {
        const { chain, name = '' } = draft ?? {};
        if (chain) void renaming.save({ id: chain.id, name });
        else void adding.save(name);
      },
    },
    deletion,
  };
}
