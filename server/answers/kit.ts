/*
 * Builds the full answer for a kit, including short forms of the litter it lives in and the one it
 * was born in. The two differ for a fostered kit, and each is looked up on its own.
 */
import type { Told } from './Told';
import type { Barn, Kit } from '../records/Barn';
import { latest, type Format } from '../records/Format';
import { briefBreeder } from './briefBreeder';

const briefLitter = (id: number, barn: Barn, format: Format) => {
  const litter = barn.litters.get(id);
  if (!litter) return null;
  // Parents missing from the barn are left out, so the list holds up to two, the father before the
  // mother.
  const parents = [litter.father_id, litter.mother_id].flatMap((parent) => barn.breeders.get(parent) ?? []);
  return {
    id,
    given_id: litter.given_id,
    prefix: litter.prefix,
    breed: litter.breed,
    archived: litter.archived,
    born: format.day(litter.born),
    parents: parents.map((parent) => briefBreeder(parent, format)),
  };
};

/**
 * Several flags are derived here. A butchered kit is no longer `alive` but has `survived`, whereas
 * one that died has neither. A kit born in litter 3 and now in litter 5 gets `foster` 1.
 * `improved` depends on the breeder's id alone, but the `breeder` member appears only when that
 * breeder is found.
 */
export function showKit(kit: Kit, barn: Barn, format: Format) {
  const breeder = barn.breeders.get(kit.breeder_id);
  const { weighings } = kit;
  // The order matters for `weight`: it follows the spread of the weighings, so its value wins over
  // one of the same name from there.
  return {
    id: kit.id,
    given_id: kit.given_id,
    name: kit.name,
    prefix: kit.prefix,
    breed: kit.breed,
    color: kit.color,
    cage: kit.cage,
    sex: kit.sex || null,
    notes: kit.notes,
    ...format.weighings(weighings),
    // A kit that was never weighed has no list at all.
    weight: weighings.length ? weighings.map(({ ounces }) => format.weight(ounces)) : null,
    current_weight: format.weight(latest(weighings)?.ounces ?? 0),
    current_weight_date: latest(weighings)?.at ?? null,
    butcher_weight: format.weight(kit.butcher_weight),
    butcher_weight_slug: format.weightText(kit.butcher_weight),
    butcher_value: kit.butcher_value,
    alive: kit.died || kit.butchered ? 0 : 1,
    survived: kit.died ? 0 : 1,
    died: kit.died,
    is_butchered: kit.butchered,
    death_reason: kit.death_reason || null,
    sold_at: format.stamp(kit.sold_at),
    culled: kit.culled,
    archived: kit.archived,
    improved: kit.breeder_id ? 1 : 0,
    ...(breeder && { breeder: briefBreeder(breeder, format) }),
    foster: kit.litter_id === kit.original_litter_id ? 0 : 1,
    litter_id: kit.litter_id,
    litter: briefLitter(kit.litter_id, barn, format),
    original_litter_id: kit.original_litter_id,
    original_litter: briefLitter(kit.original_litter_id, barn, format),
    image: format.picture(kit.image, 'media/kits/default.jpg'),
    images: kit.images.map((image) => format.picture(image, '')),
    token: kit.token,
    level: '',
  } satisfies Told<Omit<Kit, 'died_at' | 'sold_value'>>;
}
