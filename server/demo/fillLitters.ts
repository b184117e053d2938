/*
 * Fills the demo barn with litters and kits. bear creates a litter from two parents, and for each
 * live-born kit raise sets looks and weights by age, after which an early death or, for older
 * kits, leave may settle its fate. fillLitters first gives the youngest breeders the litters they
 * were born in, then adds litters of the listed ages. The breeders must be in the barn before
 * that, since parents, breed and cage are taken from them.
 */
import type { Barn, Breeder, Kit, Litter, Sex } from '../records/Barn';
import { addDays, daysBetween, millisOf, type Day } from '../records/days';
import { isActive } from '../records/fates';
import { kitNumber, newKit } from '../records/newRecords';
import type { World } from '../records/World';
import { breeds, type Breed } from './breeds';
import type { Dice } from './dice';
import { photo } from './fillBreeders';
import { mateOf } from './mateOf';

/** Days since birth of the litters of the last two years; those of the youngest breeders come on top. */
const ages = [3, 9, 16, 24, 33, 41, 52, 61, 74, 90, 108, 131, 152, 177, 205, 236, 262, 410, 480, 560];

const reasons = ['Too small at birth', 'Heat', 'GI stasis', 'Unknown'] as const;

function raise(kit: Kit, breed: Breed, born: Day, today: Day, roll: Dice) {
  const coat = roll.pick(breed.coats);
  const age = daysBetween(born, today);
  // Sex stays empty up to day 20 and color up to day 7, so young litters show kits that aren't
  // sorted yet.
  kit.sex = age > 20 ? roll.pick<Sex>(['buck', 'doe']) : '';
  kit.color = age > 7 ? coat.color : '';
  if (age > 30 && roll.chance(0.4)) {
    kit.image = photo(coat.picture);
    kit.images = [kit.image];
  }
  // Weight grows evenly with age, 15 percent either way. A Rex of 144 ounces gains 1.8 a day, so
  // 56 days give 100.8, or 86 to 116 after the spread. The newest comes first, which leave relies
  // on.
  kit.weighings = [14, 28, 42, 56, 70]
    .filter((day) => day <= age)
    .map((day) => ({
      ounces: Math.round(breed.weight * 0.0125 * day * (0.85 + roll.between(0, 30) / 100)),
      at: millisOf(addDays(born, day)),
    }))
    .reverse();
}

/** What becomes of a kit once it is old enough to leave. */
function leave(kit: Kit, breed: Breed, born: Day, roll: Dice) {
  // At most 95 days after birth, and bear calls this only for kits older than that, so the day
  // lies in the past.
  const day = addDays(born, roll.between(60, 95));
  // The chances apply in turn: of a meat breed 65 percent are butchered, 80 percent of the other
  // 35 are sold, which is 28, and the last 7 split evenly into culled and archived.
  if (breed.forMeat && roll.chance(0.65)) {
    Object.assign(kit, { butchered: 1, butchered_at: day, butcher_value: '18' });
    // Taken from the newest weighing, with 60 ounces assumed if there is none.
    kit.butcher_weight = Math.round((kit.weighings[0]?.ounces ?? 60) * 0.55);
  } else if (roll.chance(0.8)) Object.assign(kit, { sold_at: day, sold_value: String(roll.between(25, 60)) });
  else if (roll.chance(0.5)) kit.culled = 1;
  else kit.archived = 1;
}

export function bear(
  barn: Barn,
  world: World,
  roll: Dice,
  father: Breeder,
  mother: Breeder,
  born: Day,
): Litter {
  const breed = breeds.find(({ name }) => name === mother.breed) ?? breeds[0];
  const age = daysBetween(born, world.today());
  const [live, dead] = [roll.between(4, breed.forMeat ? 9 : 6), roll.chance(0.25) ? 1 : 0];
  const litter: Litter = {
    id: world.nextId(),
    given_id: String(barn.litters.size + 1),
    prefix: 'HO',
    breed: breed.name,
    cage: mother.cage,
    bred: addDays(born, -31),
    born,
    father_id: father.id,
    mother_id: mother.id,
    // All kits have left by that age.
    archived: age > 110 ? 1 : 0,
    archived_at: age > 110 ? addDays(born, 110) : null,
    notes: roll.chance(0.2)
      ? [{ id: world.nextId(), value: 'Good nest, plenty of fur.', date: addDays(born, 1) }]
      : [],
    plan_id: 0,
  };
  barn.litters.set(litter.id, litter);
  // The live kits take the first numbers; a number beyond them is the one born dead, which gets no
  // looks or weighings.
  for (let number = 1; number <= live + dead; number += 1) {
    const kit = newKit(world.nextId(), litter.id);
    Object.assign(kit, {
      given_id: kitNumber(litter, number),
      prefix: 'HO',
      breed: breed.name,
      cage: mother.cage,
    });
    if (number > live) Object.assign(kit, { died: 1, died_at: born, death_reason: 'Born dead' });
    else {
      raise(kit, breed, born, world.today(), roll);
      if (roll.chance(0.07)) {
        // The litter's age caps the day, so that no kit of a young litter dies in the future.
        const day = addDays(born, Math.min(age, roll.between(1, 30)));
        Object.assign(kit, { died: 1, died_at: day, death_reason: roll.pick(reasons) });
      } else if (age > 95) leave(kit, breed, born, roll);
    }
    barn.kits.set(kit.id, kit);
  }
  return litter;
}

/** Litters of every age, the kits with their weights and fates, and the births of the youngest breeders. */
export function fillLitters(barn: Barn, world: World, roll: Dice) {
  const breeders = [...barn.breeders.values()];
  const young = breeders.filter(
    ({ date_of_birth }) => date_of_birth && date_of_birth > addDays(world.today(), -500),
  );
  // One litter for each mother, however many of the young breeders are her children. Mothers that
  // aren't in the barn are skipped below.
  for (const motherId of new Set(young.map(({ mother_id }) => mother_id))) {
    const children = young.filter(({ mother_id }) => mother_id === motherId);
    const [father, mother] = [barn.breeders.get(children[0]?.father_id ?? 0), barn.breeders.get(motherId)];
    const born = children[0]?.date_of_birth;
    if (!father || !mother || !born) continue;
    const litter = bear(barn, world, roll, father, mother, born);
    // Kits that died can't stand for a living breeder. The rest are matched to the children by
    // place, and children beyond the last kit go without one.
    const kits = [...barn.kits.values()].filter((kit) => kit.litter_id === litter.id && !kit.died);
    children.forEach((child, index) => {
      const kit = kits[index];
      if (!kit) return;
      const { name, color, sex, image, images } = child;
      // A kit that became a breeder stayed here, so the marks of leaving that leave may have set
      // are cleared.
      const here = {
        sold_at: null,
        sold_value: '',
        butchered: 0,
        butchered_at: null,
        culled: 0,
        archived: 0,
      };
      Object.assign(kit, here, { name, color, sex, image, images, breeder_id: child.id });
    });
  }

  const grown = breeders.filter((breeder) => isActive(breeder) && !young.includes(breeder));
  const does = grown.filter(({ sex }) => sex === 'doe');
  // Reverses a copy, as reverse would turn the shared list itself. The oldest are born first, so
  // litter numbers rise with the date of birth here.
  [...ages].reverse().forEach((age, index) => {
    // Steps through the does by threes and starts over at the end. Without any does the index is
    // NaN, the mother undefined, and no litter is made.
    const mother = does[(index * 3) % does.length];
    const father = mother && mateOf(mother, grown);
    if (mother && father) bear(barn, world, roll, father, mother, addDays(world.today(), -age));
  });

  // One small kit has found a foster mother.
  const [first, other] = [...barn.litters.values()].filter(({ archived }) => !archived).slice(-3);
  const kit = [...barn.kits.values()].find(
    (candidate) => candidate.litter_id === first?.id && !candidate.died,
  );
  // Only the litter changes; the kit keeps the number it got in the litter it was born in.
  if (kit && other) kit.litter_id = other.id;
}
