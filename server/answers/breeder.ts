/*
 * Builds the full answer for a breeder out of its brief form, its relatives, its weighings and its
 * notes. The numbers of its offspring come from one pass over the litters, kept in a map by parent
 * id. A caller that shows many breeders should compute that map and the set of pregnant does once
 * and pass both in, since the defaults go through the barn again at each call.
 */
import type { Told } from './Told';
import type { Barn, Breeder, Task } from '../records/Barn';
import { isAlive, kitsByBirth, pregnantDoes } from '../records/fates';
import type { Format } from '../records/Format';
import { briefBreeder } from './briefBreeder';
import { showNotes } from './notes';

type Offspring = { litters: number; kits: number; live: number };

/** Litters and kits by parent, counted once for a whole list. */
export function offspring(barn: Barn): Map<number, Offspring> {
  const births = kitsByBirth(barn);
  const counts = new Map<number, Offspring>();
  for (const litter of barn.litters.values()) {
    const kits = births.get(litter.id) ?? [];
    // Father and mother are both credited with the whole litter: one of 8 kits with 6 alive adds
    // 1, 8 and 6 to each. A litter without kits still counts as a litter.
    for (const parent of [litter.father_id, litter.mother_id]) {
      const count = counts.get(parent) ?? { litters: 0, kits: 0, live: 0 };
      counts.set(parent, {
        litters: count.litters + 1,
        kits: count.kits + kits.length,
        live: count.live + kits.filter(isAlive).length,
      });
    }
  }
  return counts;
}

/**
 * Stands in for a breeder that is no litter's parent and so has no entry in the map; the app gets
 * zeros.
 */
const none: Offspring = { litters: 0, kits: 0, live: 0 };

/** A whole breeder. A list counts the offspring and the pregnancies once, for all its rows. */
export function showBreeder(
  breeder: Breeder,
  barn: Barn,
  format: Format,
  counts = offspring(barn),
  pregnant = pregnantDoes(barn),
) {
  const count = counts.get(breeder.id) ?? none;
  const parent = (id: number) => {
    // A parent that isn't in the barn is told as null, while its id still goes out in `father_id`
    // or `mother_id`.
    const found = barn.breeders.get(id);
    return found ? briefBreeder(found, format) : null;
  };
  // A category that can't be found leaves null and an empty name rather than failing the whole
  // answer.
  const category = barn.categories.get(breeder.category_id);
  // The check against `Told<Breeder>` at the end makes the compiler complain when a member is
  // added to the record but not here, unless `Inner` lists it. The brief form is spread first and
  // brings a part of those members.
  return {
    ...briefBreeder(breeder, format),
    category: category ? { id: category.id, name: category.name } : null,
    category_name: category?.name ?? '',
    father_id: breeder.father_id,
    mother_id: breeder.mother_id,
    father: parent(breeder.father_id),
    mother: parent(breeder.mother_id),
    pedigree_father: [],
    pedigree_mother: [],
    aquired: format.day(breeder.aquired),
    age: format.age(breeder.date_of_birth),
    registration_number: breeder.registration_number,
    champion_number: breeder.champion_number,
    legs: breeder.legs,
    genotype: breeder.genotype,
    v_w_du_genotype: breeder.v_w_du_genotype,
    images: breeder.images.map((image) => format.picture(image, '')),
    ...format.weighings(breeder.weighings),
    // The app then asks for the day before it saves the breeder.
    is_existing_weight_date: breeder.weighings.some(({ at }) => !at) ? 1 : 0,
    litters_count: count.litters,
    kits: count.kits,
    live_kits: count.live,
    pregnant: pregnant.has(breeder.id) ? 1 : 0,
    died_at: format.stamp(breeder.died_at),
    death_reason: breeder.death_reason,
    butchered_at: format.stamp(breeder.butchered_at),
    butcher_weight: format.weight(breeder.butcher_weight),
    butchered_weight_slug: format.weightText(breeder.butcher_weight),
    butcher_value: breeder.butcher_value,
    sold_value: breeder.sold_value,
    ...showNotes(breeder.notes, format),
  } satisfies Told<Breeder>;
}

/** The notes of a breeder's tasks. */
export const eventNotes = (tasks: Iterable<Task>, breederId: number, format: Format) =>
  [...tasks]
    .filter((task) => task.type === 'breeder' && task.subject_id === breederId && task.notes)
    .map((task) => ({ name: task.name, date: format.day(task.date), notes: task.notes }));
