import type { BreedPlan } from '#/api/breeding/BreedPlan';

/** The pair of a breeding. */
export function pairOf({ breeders = [] }: BreedPlan) {
  return {
    doe: breeders.filter(({ sex }) => sex === 'doe').at(-1),
    buck: breeders.filter(({ sex }) => sex !== 'doe').at(-1),
  };
}

/** What a card tells of a breeding besides its pair. */
export function planFacts(plan: BreedPlan): [label: string, value: string][] {
  const { events = [], active_events: open = [] } = plan;
  return [
    ['Start Date', plan.date || '--'],
    ['Due Date', events.at(-1)?.date || '--'],
    ['Breed Chain', plan.breed_chain?.name ?? ''],
    ['#Tasks', `${events.length - open.length}/${events.length}`],
    ['Status', statusOf(plan)],
  ];
}

function statusOf({ birthed, missed }: BreedPlan) {
  if (Number(birthed) === 1) return 'Birthed';
  return Number(missed) === 1 ? 'Missed' : 'Active';
}
