import { useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import { planEntries } from '#/api/breeding/planBody';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { Task } from '#/api/tasks/Task';
import { AppAlert } from '#/core/alerts';
import { useEdit } from '#/core/records/useEdit';
import { requireOnline } from '#/core/requests/requireOnline';
import { useSaveOrQueue } from '#/offline/useSaveOrQueue';
import { ActionCreators } from '#/state/ActionCreators';
import { useAppDispatch } from '#/state/store';
import { chainOf, useChains } from '#/breeding/chains/useChains';
import { breedingBody, type BreedingEntry, breedingOf, changedPlan, isIncomplete } from './BreedingEntry';

export type BreedingProps = {
  buck?: Breeder;
  doe?: Breeder;
  /** Several does who all meet the same buck. */
  doeArray?: Breeder[];
  /** The plan that is changed, and the task that asked for it, by which work without a network is kept. */
  plan?: BreedPlan;
  task?: Task;
  /** The plan itself is changed: whether it is still to come stays as it is. */
  isEdit?: boolean;
  /** Gets the plan that was changed; nothing after a new one. */
  afterSave?: (plan?: BreedPlan) => unknown;
  closeModal: () => void;
};

/** The entries of the breeding form, and how they are saved. */
export function useBreeding({ afterSave, closeModal, task, ...known }: BreedingProps) {
  const { plan, doeArray } = known;
  const dispatch = useAppDispatch();
  const { entries: entry, change } = useEdit(() => breedingOf(known));
  const [stored] = useState(() => plan && planEntries(plan));
  const [showsErrors, setShowsErrors] = useState(false);
  const { chains, presetId, isLoading, retry } = useChains('breed');
  // A task brings the chain of its plan along.
  const own = task?.items ?? [];
  const newerChain = plan?.breed_chain ? { breed_chain: plan.breed_chain, events: [] } : undefined;
  const chain =
    entry.chain ?? chainOf([...own, ...chains], { own: plan?.breed_chain_id, presetId }) ?? newerChain;

  function finish(message: string, entered: BreedingEntry) {
    afterSave?.(plan && changedPlan(plan, entered));
    closeModal();
    AppAlert.show('Success', message);
  }

  const { save, isSaving } = useSaveOrQueue<BreedingEntry>({
    check(entered) {
      setShowsErrors(isIncomplete(entered));
      if (isIncomplete(entered)) return false;
      // Several breedings can't wait in the queue.
      return !doeArray || requireOnline();
    },
    work(entered, sendOrQueue) {
      if (!plan || !stored) return null;
      const to = breedingBody(entered, known);
      // The queue keeps the plan as it was edited, so that the form can be opened again with the same entries.
      const left = {
        ...changedPlan(plan, entered),
        breed_chain_id: to.breed_chain_id,
        is_future_breeding: to.is_future_breeding ? (1 as const) : (0 as const),
      };
      const work = { id: plan.id, edit: { from: stored, to } };
      const ofTask = task ? { ...task, breed: [left] } : null;
      return dispatch(ActionCreators.schedule_breed_plan_update(ofTask, work, sendOrQueue, plan.name));
    },
    request: (entered) => ScheduleService.makeBreedPlan(breedingBody(entered, known)),
    refusal: 'Breeding tasks failed.',
    after: (_, entered) => finish(messageOf(entered, known), entered),
    afterQueued: (entered) => finish(messageOf(entered, known), entered),
  });

  return {
    entry: { ...entry, chain },
    chains: chains.length > 0 ? chains : own,
    retryChains: retry,
    change,
    isBuckMissing: showsErrors && !entry.buck,
    isDoeMissing: showsErrors && entry.does.length === 0,
    isLoading: isLoading && own.length === 0,
    isSaving,
    save: () => void save({ ...entry, chain }),
  };
}

function messageOf(
  { isFuture }: BreedingEntry,
  { plan, doeArray }: Pick<BreedingProps, 'plan' | 'doeArray'>,
) {
  if (plan) return 'Breeding tasks updated successfully.';
  return isFuture || doeArray ? 'Breeding tasks created successfully.' : 'Breeding has been scheduled.';
}

export type BreedingForm = ReturnType<typeof useBreeding>;
