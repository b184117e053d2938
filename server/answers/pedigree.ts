/*
 * Works out who stands where in a pedigree and shows it as a tree. A place is a subject's id and a
 * path of `f` and `m` steps: an empty path is the subject, and `mf` is its mother's father.
 * Animals are found by following parents, unless an entry links a breeder by hand, and written
 * details are laid over what the animal's record says. Looking also writes: places without an
 * entry get one, stored in the barn.
 */
import type { Barn, Breeder, Kit, PedigreeEntry } from '../records/Barn';
import { latest, type Format } from '../records/Format';
import { number, text, type Json } from '../records/values';
import type { World } from '../records/World';
import { briefBreeder } from './briefBreeder';

/**
 * The two are told apart by `litter_id`, which only a kit has.
 */
type Animal = Breeder | Kit;

/** All ways to the ancestors of one generation, in the order of its slots: f1, m1, f2, m2 and so on. */
const pathsOf = (generation: number): string[] =>
  generation === 1 ? [''] : pathsOf(generation - 1).flatMap((path) => [`${path}f`, `${path}m`]);

/**
 * Fathers have even places and mothers odd ones: index 2 is `f2` and index 3 is `m2`.
 */
const slotOf = (index: number) => `${index % 2 ? 'm' : 'f'}${Math.floor(index / 2) + 1}`;

/** Places get their ids when they are first looked at. */
export function entryAt(subjectId: number, path: string, barn: Barn, world: World): PedigreeEntry {
  // The key joins both parts, such as `12mf`. An id whose entry is gone counts as unknown, and a
  // new entry takes its place.
  const known = barn.pedigreeIds.get(`${subjectId}${path}`);
  const entry = known === undefined ? undefined : barn.pedigree.get(known);
  if (entry) return entry;
  const created = { id: world.nextId(), subject_id: subjectId, path, written: null, notes: '' };
  barn.pedigree.set(created.id, created);
  barn.pedigreeIds.set(`${subjectId}${path}`, created.id);
  return created;
}

/** The animal of the rabbitry that stands at a place: as linked by hand, else by its parents. */
export function animalAt(subjectId: number, path: string, barn: Barn, world: World): Animal | undefined {
  // A link decides the matter: when its breeder is gone, the place stays empty and the parents
  // aren't tried.
  const linked = number(entryAt(subjectId, path, barn, world).written?.rabbit_breeders_id);
  if (linked) return barn.breeders.get(linked);
  if (!path) return barn.breeders.get(subjectId) ?? barn.kits.get(subjectId);
  // The path is shortened by its last step until the subject or a link is reached: `mf` asks for
  // `m`, and that for the subject. A link at `m` therefore changes the ancestors behind it too.
  const child = animalAt(subjectId, path.slice(0, -1), barn, world);
  if (!child) return undefined;
  // A kit descends from the litter it was born in, so fostering doesn't change its pedigree.
  const parents = 'litter_id' in child ? barn.litters.get(child.original_litter_id) : child;
  return barn.breeders.get((path.endsWith('f') ? parents?.father_id : parents?.mother_id) ?? 0);
}

function describe(animal: Animal, format: Format): Json {
  const { prefix, name, sex, breed, color } = animal;
  const weighing = latest(animal.weighings);
  const common = {
    prefix,
    name,
    sex,
    breed,
    color,
    image: animal.image && format.picture(animal.image, ''),
    weight: format.weight(weighing?.ounces ?? 0),
    weight_slug: format.weightText(weighing?.ounces),
    weight_date: weighing?.at ?? null,
  };
  // Kits often go by their number only, so that stands in for a missing name. The members below
  // exist for breeders alone.
  if ('litter_id' in animal) return { ...common, name: name || animal.given_id, custom_id: animal.given_id };
  return {
    ...common,
    custom_id: animal.tattoo,
    day_of_birth: format.day(animal.date_of_birth) ?? '',
    aquired: format.day(animal.aquired) ?? '',
    legs: animal.legs,
    registration_number: animal.registration_number,
    champion_number: animal.champion_number,
    genotype: animal.genotype,
    v_w_du_genotype: animal.v_w_du_genotype,
    rabbit_breeders_id: animal.id,
  };
}

/** What was written into an entry, whose days and weight are kept as the rabbitry keeps all of them. */
function showWritten({ day_of_birth: born, aquired, weight, ...rest }: Json, format: Format): Json {
  // A day is replaced only if it was written at all; one written as empty text clears the day that
  // the animal's record gave.
  return {
    ...rest,
    ...(born !== undefined && { day_of_birth: format.day(text(born) || null) ?? '' }),
    ...(aquired !== undefined && { aquired: format.day(text(aquired) || null) ?? '' }),
    weight: format.weight(number(weight)),
    weight_slug: format.weightText(number(weight)),
  };
}

/**
 * Gives a place without an animal the same members as a filled one.
 */
const blank: Json = {
  prefix: '',
  name: '',
  custom_id: '',
  breed: '',
  color: '',
  day_of_birth: '',
  aquired: '',
  legs: '',
  registration_number: '',
  champion_number: '',
  weight: 0,
  weight_slug: '',
  weight_date: null,
  genotype: [],
  v_w_du_genotype: [],
  image: null,
  rabbit_breeders_id: null,
};

export function showEntry(
  entry: PedigreeEntry,
  level: string,
  barn: Barn,
  format: Format,
  world: World,
): Json {
  const { subject_id: subjectId, path } = entry;
  const animal = animalAt(subjectId, path, barn, world);
  const breeder = barn.breeders.get(subjectId);
  // Only the subject itself can be a kit, because ancestors are looked up among the breeders.
  const kit = path ? undefined : barn.kits.get(subjectId);
  // Later spreads win: blanks, then the sex that the path implies, the animal's record, a kit's
  // day of birth from its original litter, and at last what was written by hand. The id, level and
  // notes come after these, so written details can't replace them.
  return {
    ...blank,
    ...(path && { sex: path.endsWith('f') ? 'buck' : 'doe' }),
    ...(animal && describe(animal, format)),
    ...(kit && { day_of_birth: format.day(barn.litters.get(kit.original_litter_id)?.born ?? null) ?? '' }),
    ...(entry.written && showWritten(entry.written, format)),
    id: entry.id,
    level,
    notes: entry.notes || null,
    weight_unit: format.unit,
    ...(breeder && { breeder: briefBreeder(breeder, format) }),
    ...(kit && { kit: { id: kit.id, litter_id: kit.litter_id, given_id: kit.given_id } }),
  };
}

/** The tree of a subject, or of one of its ancestors, with every slot of the generations asked for. */
export function showTree(
  start: PedigreeEntry,
  generations: number,
  barn: Barn,
  format: Format,
  world: World,
) {
  // Paths count from the start, which may itself be an ancestor: from `m`, the path `f` leads to
  // `mf` of the subject, yet its level is `g2.f1`.
  const at = (path: string, level: string) =>
    showEntry(entryAt(start.subject_id, start.path + path, barn, world), level, barn, format, world);
  const tree: Json = { g1: at('', 'me') };
  // Each generation doubles the slots, so asking for 3 shows 1 + 2 + 4 = 7 places.
  for (let generation = 2; generation <= generations; generation += 1) {
    const slots = pathsOf(generation).map((path, index) => {
      const slot = slotOf(index);
      return [slot, at(path, `g${generation}.${slot}`)];
    });
    tree[`g${generation}`] = Object.fromEntries(slots);
  }
  return tree;
}

/** Turns "g3.f2" of a tree back into the way to that place. */
export function pathOfLevel(level: string): string {
  // For `g3.f2` the index is (2 - 1) * 2 + 0 = 2, and the third of `ff`, `fm`, `mf`, `mm` is `mf`.
  // A level that can't be read, or a position beyond the generation, gives the empty path of the
  // start.
  const [, generation = '1', sex = 'f', position = '1'] = /^g(\d)\.([fm])(\d+)$/.exec(level) ?? [];
  return level === 'me'
    ? ''
    : (pathsOf(Number(generation))[(Number(position) - 1) * 2 + (sex === 'm' ? 1 : 0)] ?? '');
}
