import type { Barn, Breeder, Kit, Litter, Plan } from './Barn';

/** Whether the kit still lives in the litter. */
export const isAlive = (kit: Kit) =>
  !kit.died && !kit.butchered && !kit.culled && !kit.archived && !kit.sold_at && !kit.breeder_id;

export const isActive = (breeder: Breeder) =>
  !breeder.archived && !breeder.culled && !breeder.died && !breeder.butchered && !breeder.sold_at;

const isPregnancy = (plan: Plan) => !plan.is_future_breeding && !plan.missed && !plan.birthed;

export const pregnantDoes = (barn: Barn) =>
  new Set([...barn.plans.values()].filter(isPregnancy).map((plan) => plan.doe_id));

const kitsWith = (member: 'litter_id' | 'original_litter_id') => (litter: Litter, barn: Barn) => {
  const kits: Kit[] = [];
  // A loop, because copying all kits of a large barn for each of its litters would be slow.
  for (const kit of barn.kits.values()) if (kit[member] === litter.id) kits.push(kit);
  return kits;
};

export const kitsOf = kitsWith('litter_id');

/** The kits of a birth, wherever they live now. */
export const bornIn = kitsWith('original_litter_id');

/** The kits of every birth by their litter's id, for those who ask about many litters. */
export function kitsByBirth(barn: Barn): Map<number, Kit[]> {
  const births = new Map<number, Kit[]>([...barn.litters.keys()].map((id) => [id, []]));
  for (const kit of barn.kits.values()) births.get(kit.original_litter_id)?.push(kit);
  return births;
}

/** The kits that can still be weighed, sold or butchered, and those sold already. */
export const kitsAtHand = (kits: Kit[]) => kits.filter((kit) => isAlive(kit) || kit.sold_at);

const last = (days: (string | null)[]) =>
  days
    .flatMap((day) => day ?? [])
    .sort()
    .at(-1) ?? null;

/** A litter shares the fate of its kits once none of them is left in it. */
export function fateOf(kits: Kit[]) {
  const gone = kits.length > 0 && !kits.some(isAlive);
  const butchered = gone && kits.some((kit) => kit.butchered);
  return {
    butchered_at: butchered ? last(kits.map((kit) => kit.butchered_at)) : null,
    sold_at: gone && !butchered ? last(kits.map((kit) => kit.sold_at)) : null,
    died: kits.length > 0 && kits.every((kit) => kit.died),
    culled: kits.length > 0 && kits.every((kit) => kit.culled),
  };
}
