import type { Barn, Breeder, Picture, Weighing } from '../records/Barn';
import { addDays, daysBetween, millisOf, type Day } from '../records/days';
import { newBreeder } from '../records/newBreeder';
import type { World } from '../records/World';
import { breeds, type Breed } from './breeds';
import type { Dice } from './dice';

export const photo = (name: string): Picture => ({
  name,
  path: `media/breeders/${name}.jpg`,
  oldImage: '',
  delete: false,
  temp: false,
});

/** Weighings from eight weeks on, along the curve by which a rabbit grows. */
export function growth(born: Day, until: Day, grown: number, { between }: Dice): Weighing[] {
  const ages = [56, 84, 120, 180, 270, 400, 600, 850, 1200].filter((age) => age <= daysBetween(born, until));
  return ages.map((age) => ({
    ounces: Math.round(grown * (1 - Math.exp(-age / 70)) + between(-2, 2)),
    at: millisOf(addDays(born, age)),
  }));
}

type Ending = (breeder: Breeder, day: Day) => void;

const died =
  (reason: string): Ending =>
  (breeder, day) =>
    void Object.assign(breeder, { died: 1, died_at: day, death_reason: reason });
const sold: Ending = (breeder, day) => void Object.assign(breeder, { sold_at: day, sold_value: '65' });
const archived: Ending = (breeder) => void (breeder.archived = 1);
const culled: Ending = (breeder) => void (breeder.culled = 1);
const butchered: Ending = (breeder, day) =>
  void Object.assign(breeder, { butchered: 1, butchered_at: day, butcher_weight: 84, butcher_value: '28' });

/** What became of the founders of each line: two bucks, two does. */
const endings: Ending[][] = [
  [died('Old age'), sold, archived, butchered],
  [sold, butchered, died('Heat'), archived],
  [archived, died('Old age'), sold, butchered],
  [sold, archived, culled, died('GI stasis')],
  [died('Unknown'), sold, archived, culled],
];

const notes = [
  'Calm on the show table.',
  'Prefers hay from the lower rack.',
  'Excellent mother, fosters without fuss.',
  'Watch the left hind foot.',
  'Throws good type in every litter.',
];

/** How many of each sex a generation has, and how many days ago it was born. */
const generations = [
  { bucks: 2, does: 2, days: 1900 },
  { bucks: 1, does: 2, days: 1350 },
  { bucks: 1, does: 2, days: 800 },
  { bucks: 1, does: 1, days: 330 },
];

/** Five lines of twelve breeders: the youngest have parents, grandparents and great-grandparents. */
export function fillBreeders(barn: Barn, world: World, roll: Dice) {
  const today = world.today();
  let number = 100;
  breeds.forEach((breed, line) => {
    const [bucks, does] = [[...breed.bucks], [...breed.does]];
    let parents: Breeder[] = [];
    generations.forEach((generation, depth) => {
      const born = addDays(today, -generation.days - line * 17);
      const father = parents.find(({ sex }) => sex === 'buck');
      const mother = parents.findLast(({ sex }) => sex === 'doe');
      const animals = [...bucks.splice(0, generation.bucks), ...does.splice(0, generation.does)];
      parents = animals.map((name, index) => {
        number += 1;
        const breeder = raise(
          newBreeder(world.nextId()),
          breed,
          addDays(born, depth ? 0 : index * 9),
          today,
          roll,
        );
        const sex = index < generation.bucks ? 'buck' : 'doe';
        Object.assign(breeder, {
          name,
          sex,
          tattoo: String(number),
          prefix: depth ? 'HO' : roll.pick(['Brindle', 'WFR', 'Tamarack', '']),
          cage: `${'ABCDE'[line]}${depth * 4 + index + 1}`,
          category_id: breed.forMeat ? 1 : 2,
          father_id: father?.id ?? 0,
          mother_id: mother?.id ?? 0,
          aquired: depth ? null : addDays(born, 90),
          notes: roll.chance(0.3)
            ? [
                {
                  id: world.nextId(),
                  value: notes[number % notes.length] ?? '',
                  date: addDays(today, -number % 90),
                },
              ]
            : [],
        });
        if (!depth) endings[line]?.[index]?.(breeder, addDays(today, -30 - 25 * index - line * 11));
        barn.breeders.set(breeder.id, breeder);
        return breeder;
      });
    });
  });
}

function raise(breeder: Breeder, breed: Breed, born: Day, today: Day, roll: Dice): Breeder {
  const coat = roll.pick(breed.coats);
  const other = roll.pick(breed.coats);
  const images = roll.chance(0.75) ? [photo(coat.picture)] : [];
  if (images.length && roll.chance(0.2)) images.push(photo(other.picture));
  const shown = roll.chance(0.25);
  return Object.assign(breeder, {
    breed: breed.name,
    color: coat.color,
    date_of_birth: born,
    genotype: coat.genotype.split(' '),
    weighings: growth(born, today, breed.weight + roll.between(-8, 8), roll),
    image: images[0] ?? null,
    images,
    ...(shown && {
      registration_number: `${roll.between(100, 999)}${roll.pick(['C', 'D', 'F'])}`,
      legs: String(roll.between(1, 5)),
      champion_number: roll.chance(0.4) ? `GC${roll.between(1000, 9999)}` : '',
    }),
  });
}

const second = [
  'Moon',
  'Star',
  'Belle',
  'Dawn',
  'Frost',
  'Brook',
  'Field',
  'Rain',
  'Sky',
  'Vale',
  'Reed',
  'Storm',
];

/** Grows the rabbitry to any size, with children of the breeders that are there already. */
export function fillUp(barn: Barn, world: World, count: number, roll: Dice) {
  const today = world.today();
  const firsts = breeds.flatMap(({ bucks, does }) => [...bucks, ...does]);
  const known = new Map(breeds.map((breed) => [breed, { buck: [] as number[], doe: [] as number[] }]));
  for (const breeder of barn.breeders.values()) {
    const line = known.get(breeds.find(({ name }) => name === breeder.breed) ?? breeds[0]);
    if (breeder.sex) line?.[breeder.sex].push(breeder.id);
  }
  for (let index = barn.breeders.size; index < count; index += 1) {
    const breed = breeds[index % breeds.length] ?? breeds[0];
    const line = known.get(breed);
    const sex = index % 3 ? 'doe' : 'buck';
    const round = Math.floor(index / (firsts.length * second.length));
    const name = `${firsts[index % firsts.length]} ${second[Math.floor(index / firsts.length) % second.length]}`;
    const breeder = raise(
      newBreeder(world.nextId()),
      breed,
      addDays(today, -roll.between(200, 1400)),
      today,
      roll,
    );
    const parent = (ids: number[] = []) => ids[roll.between(0, Math.min(ids.length, 40) - 1)] ?? 0;
    Object.assign(breeder, {
      name: round ? `${name} ${round + 1}` : name,
      sex,
      prefix: 'HO',
      tattoo: String(1000 + index),
      cage: `F${index}`,
      category_id: breed.forMeat ? 1 : 2,
      father_id: parent(line?.buck),
      mother_id: parent(line?.doe),
    });
    if (roll.chance(0.06)) breeder.archived = 1;
    line?.[sex].push(breeder.id);
    barn.breeders.set(breeder.id, breeder);
  }
}
