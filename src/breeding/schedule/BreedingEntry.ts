import type { Breeder } from '#/api/breeders/Breeder';
import type { BreedPlan, BreedPlanBody } from '#/api/breeding/BreedPlan';
import type { ChainPreview } from '#/api/breeding/ChainPreview';
import { type Day, dayText, readDay, thisDay } from '#/core/dates/Day';

/** What the user enters about a breeding. */
export type BreedingEntry = {
  buck?: Breeder;
  /** One, or several who all meet the same buck. */
  does: Breeder[];
  /** None where the plan has a day that can't be read: it stays until the user chooses another. */
  date: Day | null;
  /** The breeding is still to come. */
  isFuture: boolean;
  chain?: ChainPreview;
};

type Known = { buck?: Breeder; doe?: Breeder; doeArray?: Breeder[]; plan?: BreedPlan; isEdit?: boolean };

/** What the form starts with. A planned breeding is opened to say that it took place, or to edit the plan. */
export function breedingOf({ plan, buck, doe, doeArray, isEdit }: Known): BreedingEntry {
  const own = (sex: string) => plan?.breeders?.find((breeder) => breeder.sex === sex);
  const onlyDoe = doe ?? own('doe');
  return {
    buck: buck ?? own('buck'),
    does: doeArray ?? (onlyDoe ? [onlyDoe] : []),
    date: plan?.date ? readDay(plan.date) : thisDay(),
    isFuture: !plan || (isEdit === true && Number(plan.is_future_breeding) === 1),
  };
}

export const isIncomplete = ({ buck, does }: BreedingEntry) => !buck || does.length === 0;

export function breedingBody(
  { buck, does, date, isFuture, chain }: BreedingEntry,
  { doeArray, plan }: Known,
): BreedPlanBody {
  return {
    ...(doeArray ? { does: does.map(({ id }) => id) } : { doe: does[0]?.id }),
    buck: buck?.id,
    date: date ?? plan?.date ?? thisDay(),
    breed_chain_id: chain?.breed_chain.id ?? plan?.breed_chain_id ?? undefined,
    is_future_breeding: isFuture,
  };
}

/** The plan as the server now has it. */
export const changedPlan = (plan: BreedPlan, { buck, does, date }: BreedingEntry): BreedPlan => ({
  ...plan,
  breeders: [buck, ...does].filter((parent) => parent !== undefined),
  date: date ? dayText(date) : plan.date,
  name: [buck, ...does].map((parent) => parent?.name).join(' & '),
});
