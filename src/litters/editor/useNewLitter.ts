import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { ChainPreview } from '#/api/breeding/ChainPreview';
import type { Litter } from '#/api/litters/Litter';
import { LitterService } from '#/api/litters/LitterService';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import { chainOf, useChains } from '#/breeding/chains/useChains';
import { AppAlert } from '#/core/alerts';
import { readDay } from '#/core/dates/Day';
import { checkFigures } from '#/core/figures/checkFigures';
import { useSave } from '#/core/hooks/useSave';
import { useEdit } from '#/core/records/useEdit';
import { askForForm } from '#/core/requests/askForForm';
import { isRefused } from '#/core/requests/refusal';
import { emptyLitter, isIncomplete, missingFields, type NewLitter, newLitterBody } from './NewLitter';

/** The entries about a birth, and how they are saved. */
export function useNewLitter(onSaved: () => void) {
  const { entries: litter, change, fill, isUntouched } = useEdit(emptyLitter);
  const [chosenChain, setChain] = useState<ChainPreview>();
  const [showsErrors, setShowsErrors] = useState(false);
  const { chains, presetId, retry } = useChains('litter');
  const chain = chosenChain ?? chainOf(chains, { presetId });

  const lastQuestion = useRef(0);

  /** Asks for the next free number, and for the doe of a plan. Only the latest question counts. */
  async function askForNumber(plan: BreedPlan | null) {
    const question = (lastQuestion.current += 1);
    // The user can enter a number, whatever became of the question.
    const answer = await askForForm(() => ScheduleService.getNextLitterId(plan?.id)).catch(() => null);
    if (lastQuestion.current !== question || isRefused(answer) || !answer?.data) return;
    const { nextLitterId, doe = null } = answer.data;
    fill({ given_id: String(nextLitterId ?? '') });
    if (!plan) return;
    change({ plannedDoe: doe });
    fill({ breed: doe?.breed ?? '' });
  }

  const askFirst = useEffectEvent(() => void askForNumber(null));
  useEffect(() => askFirst(), []);

  const { save, isSaving } = useSave<NewLitter, Litter>({
    check(entered) {
      setShowsErrors(isIncomplete(entered));
      return !isIncomplete(entered) && checkFigures('count', entered.kits_amount, entered.dead_kits_amount);
    },
    request: (entered) => LitterService.create(newLitterBody(entered, chain?.breed_chain.id)),
    after() {
      onSaved();
      AppAlert.show('Success', 'Litter save successfully');
    },
  });

  const errors: Partial<ReturnType<typeof missingFields>> = showsErrors ? missingFields(litter) : {};
  return {
    litter,
    change,
    isUntouched,
    errors,
    chains,
    retryChains: retry,
    chain,
    setChain,
    isSaving,
    save: () => void save(litter),
    setPlanned(isPlanned: boolean) {
      if (isPlanned === litter.isPlanned) return;
      setShowsErrors(false);
      change({ isPlanned });
      if (!isPlanned || litter.plan) return void askForNumber(isPlanned ? litter.plan : null);
      // The number comes with the plan.
      lastQuestion.current += 1;
      fill({ given_id: '' });
    },
    choosePlan(plan: BreedPlan) {
      change({ plan, planned: readDay(plan.date), plannedDoe: null });
      // The breed comes with its doe. What the user enters from now on stays.
      fill({ breed: litter.breed });
      void askForNumber(plan);
    },
  };
}
