/*
 * Builds the full answer for a litter, whose counts, weights and fate are worked out from its kits
 * at each call instead of being stored with it. Weights cover live kits only, while survival is
 * measured over all kits that kitsOf returns.
 */
import type { Told } from './Told';
import type { Barn, Litter } from '../records/Barn';
import { bornIn, fateOf, isAlive, kitsOf } from '../records/fates';
import { latest, type Format } from '../records/Format';
import { unitSlug } from '../records/weights';
import { briefBreeder } from './briefBreeder';
import { showNotes } from './notes';

export function showLitter(litter: Litter, barn: Barn, format: Format) {
  const kits = kitsOf(litter, barn);
  const live = kits.filter(isAlive);
  const died = kits.filter((kit) => kit.died).length;
  // Kits that were never weighed drop out instead of counting as 0. Three live kits with 40
  // ounces, 44 ounces and no weighing give a total of 84 and an average of 42.
  const weights = live.flatMap((kit) => latest(kit.weighings)?.ounces ?? []);
  const total = weights.reduce((sum, ounces) => sum + ounces, 0);
  const fate = fateOf(kits);
  const parents = [litter.father_id, litter.mother_id].flatMap((id) => barn.breeders.get(id) ?? []);
  // Only kits marked as died lower the survival rate: 1 of 8 gives 87.5, rounded to 88, and
  // butchered kits count as survivors. Without kits the rate is 0, which avoids dividing by zero.
  return {
    id: litter.id,
    given_id: litter.given_id,
    prefix: litter.prefix,
    breed: litter.breed,
    cage: litter.cage,
    bred: format.day(litter.bred),
    born: format.day(litter.born),
    parents: parents.map((parent) => briefBreeder(parent, format)),
    father_id: litter.father_id,
    mother_id: litter.mother_id,
    kits_amount: bornIn(litter, barn).length,
    kits_died: died,
    kits_live: live.length,
    kitsForButchCount: live.length,
    survival_rate: kits.length ? Math.round((100 * (kits.length - died)) / kits.length) : 0,
    total_weight: format.weight(total),
    total_weight_slug: format.weightText(total),
    average_weight_slug: format.weightText(weights.length ? total / weights.length : 0),
    age: format.age(litter.born),
    weight_unit: format.unit,
    weight_unit_short: unitSlug(format.unit),
    archived: litter.archived,
    archived_at: format.stamp(litter.archived_at),
    butchered: fate.butchered_at ? 1 : 0,
    butchered_at: format.stamp(fate.butchered_at),
    sold_at: format.stamp(fate.sold_at),
    died: fate.died ? 1 : 0,
    culled: fate.culled ? 1 : 0,
    ...showNotes(litter.notes, format),
  } satisfies Told<Litter>;
}
