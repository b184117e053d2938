import type { Breeder } from '#/api/breeders/Breeder';
import type { BreedPlan } from '#/api/breeding/BreedPlan';
import type { Id } from '#/api/records';
import { type Day, dayAt, thisDay } from '#/core/dates/Day';
import { today } from '#/core/dates/days';
import { readFigure } from '#/core/figures/readFigure';
import { GlobalSettings } from '#/core/settings/GlobalSettings';

/** What the user enters about a birth. */
export type NewLitter = {
  /** The litter of a breeding that was planned, whose parents are known; else they are chosen by hand. */
  isPlanned: boolean;
  buck: Breeder | null;
  doe: Breeder | null;
  plan: BreedPlan | null;
  /** When its parents met. */
  planned: Day | null;
  /** The doe of the plan. */
  plannedDoe: Breeder | null;
  given_id: string;
  prefix: string;
  cage: string;
  breed: string;
  bred: Day;
  born: Day;
  /** The numbers of kits, as typed. */
  kits_amount: string;
  dead_kits_amount: string;
  /** Tasks are wanted also for a litter that wasn't planned. */
  wantsTasks: boolean;
};

/** Rabbits are born a month after their parents met. A shorter month gives its last day. */
function monthBefore(day: Date) {
  const last = new Date(day.getFullYear(), day.getMonth(), 0);
  return new Date(last.getFullYear(), last.getMonth(), Math.min(day.getDate(), last.getDate()));
}

export const emptyLitter = (): NewLitter => ({
  isPlanned: false,
  buck: null,
  doe: null,
  plan: null,
  planned: null,
  plannedDoe: null,
  given_id: '',
  prefix: GlobalSettings.DefaultPrefix ?? '',
  cage: '',
  breed: GlobalSettings.DefaultBreed ?? '',
  bred: dayAt(monthBefore(today())),
  born: thisDay(),
  kits_amount: '',
  dead_kits_amount: '',
  wantsTasks: false,
});

/** What keeps the server from being asked. A litter whose parents aren't known can be recorded by its kits. */
export function isIncomplete({ isPlanned, plannedDoe, buck, doe, ...litter }: NewLitter) {
  const hasParent = isPlanned ? plannedDoe : buck || doe;
  return (!litter.kits_amount.trim() && !hasParent) || (isPlanned && !litter.dead_kits_amount.trim());
}

/** What each field lacks, told once the user has tried to save. */
export function missingFields({ isPlanned, buck, doe, plan, ...litter }: NewLitter) {
  const unless = (value: unknown, message: string) => (value ? undefined : message);
  return {
    buck: unless(buck, 'Buck is required.'),
    doe: unless(doe, 'Doe is required.'),
    plan: unless(plan, 'Breeder is required.'),
    given_id: unless(litter.given_id, 'Litter id is required.'),
    kits_amount: unless(litter.kits_amount.trim(), 'Live Kits amount is required.'),
    dead_kits_amount: isPlanned
      ? unless(litter.dead_kits_amount.trim(), 'Death Kits amount is required.')
      : undefined,
  };
}

/**
 * The litter as the server takes it. A plan that was chosen before the user went on by hand has no part in it: its
 * parents would replace those that are shown.
 */
export function newLitterBody(litter: NewLitter, chainId: Id | undefined) {
  const { isPlanned, buck, doe, plan, planned, plannedDoe, wantsTasks, ...texts } = litter;
  return {
    ...texts,
    kits_amount: readFigure(texts.kits_amount, 'count') ?? '',
    dead_kits_amount: readFigure(texts.dead_kits_amount, 'count') ?? '',
    animal_type: 'rabbit',
    bred: (isPlanned && planned) || litter.bred,
    father_id: (!isPlanned && buck?.id) || 0,
    mother_id: (isPlanned ? plannedDoe : doe)?.id ?? 0,
    kits: [],
    _method: 'POST',
    ...((isPlanned ? plan : wantsTasks) && { breed_chain_id: chainId ?? '' }),
    ...(isPlanned && plan && { breedplan: plan.id }),
  };
}
