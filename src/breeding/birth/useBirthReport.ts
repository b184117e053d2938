import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import type { BirthReport } from '#/api/breeding/BirthReport';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { ChainPreview } from '#/api/breeding/ChainPreview';
import type { Id } from '#/api/records';
import { ScheduleService } from '#/api/tasks/ScheduleService';
import type { Task } from '#/api/tasks/Task';
import { thisDay } from '#/core/dates/Day';
import { AppEventBus, EventSubscription } from '#/core/events';
import { checkFigures } from '#/core/figures/checkFigures';
import { readFigure } from '#/core/figures/readFigure';
import { useEdit } from '#/core/records/useEdit';
import { askForForm } from '#/core/requests/askForForm';
import { requireOnline } from '#/core/requests/requireOnline';
import { useSaveOrQueue } from '#/offline/useSaveOrQueue';
import { ActionCreators } from '#/state/ActionCreators';
import { store, useAppDispatch } from '#/state/store';
import { birthTaskOf } from '#/state/tasks/birthTaskOf';
import { chainOf, useChains } from '#/breeding/chains/useChains';
import { findPlan } from './findPlan';

type BirthProps = {
  /** The plan whose litter was born; without one the user picks it. */
  breedPlanId?: Id;
  /** The task that asked for the report, by which it is kept without a network. */
  task?: Task;
  /** What was entered before, and the server has refused. */
  start?: Partial<BirthReport>;
  /** Gets the task that this birth belongs to, if the device knows it. */
  onSaved: (isQueued: boolean, done: Task | null) => void;
};

type BirthEntry = Pick<BirthReport, 'born' | 'given_id' | 'kits_amount' | 'dead_kits_amount' | 'notes'> & {
  plan?: BreedPlan;
  /** The template of a report that was entered before. */
  breed_chain_id?: BirthReport['breed_chain_id'];
  chain?: ChainPreview;
};

const emptyEntry = { given_id: '', kits_amount: '', dead_kits_amount: '', notes: '' };

const isIncomplete = ({ plan, kits_amount, dead_kits_amount }: BirthEntry) =>
  !plan || !kits_amount.trim() || !dead_kits_amount.trim();

const reportOf = ({ plan, chain, ...entry }: BirthEntry): BirthReport => ({
  breedplan: plan?.id ?? 0,
  born: entry.born,
  given_id: entry.given_id,
  kits_amount: readFigure(entry.kits_amount, 'count') ?? '',
  dead_kits_amount: readFigure(entry.dead_kits_amount, 'count') ?? '',
  notes: entry.notes,
  breed_chain_id: chain?.breed_chain.id ?? entry.breed_chain_id ?? null,
});

/** The entries of a birth report, and how they are saved. */
export function useBirthReport({ breedPlanId, task, start, onSaved }: BirthProps) {
  const dispatch = useAppDispatch();
  const {
    entries: entry,
    change,
    fill,
    isUntouched,
  } = useEdit<BirthEntry>(() => ({ ...emptyEntry, born: thisDay(), ...start }));
  const [doe, setDoe] = useState<Breeder>();
  const [isNaming, setNaming] = useState(false);
  const [showsErrors, setShowsErrors] = useState(false);
  const { chains, presetId } = useChains('litter');
  const chain = entry.chain ?? chainOf(chains, { own: start?.breed_chain_id, presetId });

  // The server may answer about a plan when the user has already taken another one.
  const newest = useRef<BreedPlan>(undefined);

  /** Takes the plan at once, and the next free litter ID as soon as the server has told it. */
  async function choosePlan(plan: BreedPlan) {
    newest.current = plan;
    change({ plan });
    // The plan brings an ID of its own. What the user types from now on stays.
    fill({ given_id: entry.given_id });
    setDoe(plan.breeders?.find(({ sex }) => sex === 'doe'));
    setNaming(true);
    const answer = await askForForm(() => ScheduleService.getNextLitterId(plan.id)).catch(() => null);
    if (newest.current !== plan) return;
    setNaming(false);
    const { nextLitterId, doe: mother } = answer?.data ?? {};
    if (mother) setDoe(mother);
    if (nextLitterId && !start?.given_id) fill({ given_id: String(nextLitterId) });
  }

  const preselect = useEffectEvent(async (id: Id) => {
    const plan = await findPlan(id, task).catch(() => undefined);
    if (plan && !newest.current) await choosePlan(plan);
  });
  useEffect(() => {
    if (breedPlanId) void preselect(breedPlanId);
  }, [breedPlanId]);

  const taskOf = ({ plan }: BirthEntry) => (plan ? birthTaskOf(plan, task, store.getState().taskData) : null);

  const { save, isSaving } = useSaveOrQueue<BirthEntry>({
    check(entered) {
      // An ID that is still on its way is asked for when the report is sent.
      const lacksEntries = isIncomplete(entered) || (!entered.given_id && !isNaming);
      setShowsErrors(lacksEntries);
      if (lacksEntries) return false;
      if (!checkFigures('count', entered.kits_amount, entered.dead_kits_amount)) return false;
      // Only the work of a task can wait in the queue.
      return Boolean(task) || requireOnline();
    },
    work: (entered, sendOrQueue) =>
      dispatch(
        ActionCreators.birth_new_db(taskOf(entered), reportOf(entered), sendOrQueue, entered.plan?.name),
      ),
    after(_, entered) {
      AppEventBus.publish(EventSubscription.RefreshDashboard);
      onSaved(false, taskOf(entered));
    },
    afterQueued: (entered) => onSaved(true, taskOf(entered)),
  });

  return {
    entry: { ...entry, chain },
    chains,
    /** The mother of the litter. */
    doe,
    change,
    isUntouched,
    choosePlan: (plan: BreedPlan) => void choosePlan(plan),
    isNaming,
    showsErrors,
    isSaving,
    save: () => void save({ ...entry, chain }),
  };
}

export type BirthForm = ReturnType<typeof useBirthReport>;
